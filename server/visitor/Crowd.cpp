#include "server/visitor/Crowd.h"

#include "server/visitor/Pupil.h"

#include <algorithm>
#include <atomic>
#include <chrono>
#include <functional>
#include <memory>
#include <nlohmann/json.hpp>
#include <thread>
#include <vector>

namespace {

using nlohmann::json;
using Clock = std::chrono::steady_clock;

constexpr const char* TRIAL_PASSWORD = "meerkatcap";
constexpr const char* TEST_FILE = "/assets/support2/global/1point7/online.txt";
constexpr auto PAUSE_BETWEEN_TEST_FILES = std::chrono::milliseconds(20);

double millisecondsSince(Clock::time_point start) {
  return std::chrono::duration<double, std::milli>(Clock::now() - start).count();
}

// One student's way through the school; notes how long each request took.
class Walk {
 public:
  Walk(const std::string& address, int number)
      : pupil_(address), login_("student" + std::to_string(number)) {}

  void signIn() {
    const json record = timed([&] { return pupil_.signIn(login_, TRIAL_PASSWORD); });
    signInTime = times.back();
    times.clear();
    menu_ = record.value("tablet_menu_id", 0);
  }

  void run(int results) {
    json folder{{"id", menu_}, {"leaf", false}};
    while (!folder.at("leaf")) {
      const std::string id = folder.at("id").dump();
      const json rows = get("/nodeapi2/subject_menu/" + id + ".json");
      get("/nodeapi2/menu_results/" + id + "/user/" + student() + ".json");
      if (rows.empty()) return;
      folder = rows[0];
    }
    play(folder, results);
    playOwnList(results);
    lookAround();
  }

  double signInTime = 0;  // milliseconds
  std::vector<double> times;
  int faults = 0;
  int lostResults = 0;

 private:
  std::string student() const { return std::to_string(pupil_.id()); }

  void play(const json& group, int results) {
    const std::string id = group.at("id").dump();
    const json exercise = get("/api/tablet/v1/exercises/" + id + ".json").at(0);
    int saved = 0;
    for (int i = 0; i < results; ++i) {
      const json reply =
          timed([&] { return pupil_.saveResult(exercise.at("exercise_key"), 8, 10, std::to_string(i)); });
      saved += reply.contains("awards") && reply.at("errors").empty();
    }
    const json scores = get("/nodeapi2/exercise_results/" + id + "/user/" + student() + ".json");
    lostResults += saved - scores.at(0).at("total_attempts").get<int>();
  }

  void playOwnList(int results) {
    const auto post = [&](const char* path, const json& record, const std::string& key) {
      return timed([&] { return pupil_.postRecord(path, record.dump(), key); });
    };
    post("/cs_api/spelling_lists", {{"name", "Pets"}, {"words", {"cat", "dog", "budgie", "hamster"}}},
         "list");
    const auto find = [&](const std::string& path) {
      return timed([&] { return pupil_.getWithWebToken("/cs_api/spelling_lists" + path); });
    };
    const std::string list = find("").at(0).at("_id");
    const json score{{"_id", list}, {"game_id", 101}, {"correct", 3}, {"out_of", 4}};
    int saved = 0;
    for (int i = 0; i < results; ++i)
      saved += post("/cs_api/spelling_list_scores", score, std::to_string(i)).contains("accuracy");
    lostResults += saved - find("/" + list).at("games").at(0).at("num_attempts").get<int>();
  }

  // What a student sees beside the lessons.
  void lookAround() {
    const json tasks = get("/api/tablet/v1/tasks.json?complete=incomplete");
    for (const json& task : tasks.at("data")) get("/api/tablet/v1/tasks/" + task.at("id").dump() + ".json");
    get("/merchandise/" + student() + ".json");
    for (const std::string& path : {"/api/avatars/" + student(), "/arcade_leaderboard/" + student() + "/4"})
      timedAnswer([&] { return pupil_.get(path); });
    timedAnswer([&] { return pupil_.post("/purchase/", {{"item_name", "straw_hat"}}); });
    timedAnswer([&] { return pupil_.post("/arcade_scores/", {{"gameId", "4"}, {"score", "100"}}); });
  }

  json get(const std::string& path) {
    return timed([&] { return pupil_.get(path); });
  }

  template <typename Send>
  Answer timedAnswer(Send send) {
    const Clock::time_point start = Clock::now();
    const Answer answer = send();
    times.push_back(millisecondsSince(start));
    faults += answer.status != 200;
    return answer;
  }

  template <typename Send>
  json timed(Send send) {
    json body = json::parse(timedAnswer(send).body, nullptr, false);
    faults += body.is_discarded();
    return body;
  }

  Pupil pupil_;
  std::string login_;
  int menu_ = 0;
};

void together(const std::vector<std::unique_ptr<Walk>>& walks, const std::function<void(Walk&)>& work) {
  std::vector<std::thread> threads;
  for (const auto& walk : walks) threads.emplace_back([&] { work(*walk); });
  for (std::thread& thread : threads) thread.join();
}

// Asks for the test file until it is told to stop; gives the longest wait in milliseconds.
double pollTestFile(const std::string& address, const std::atomic<bool>& stop) {
  Pupil device(address);
  double longest = 0;
  while (!stop) {
    const Clock::time_point start = Clock::now();
    device.get(TEST_FILE);
    longest = std::max(longest, millisecondsSince(start));
    std::this_thread::sleep_for(PAUSE_BETWEEN_TEST_FILES);
  }
  return longest;
}

}  // namespace

CrowdReport sendCrowd(const std::string& address, int students, int resultsEach) {
  CrowdReport report;
  std::atomic<bool> stop = false;
  std::thread device([&] { report.slowestTestFile = pollTestFile(address, stop); });
  std::vector<std::unique_ptr<Walk>> walks;
  for (int i = 1; i <= students; ++i) walks.push_back(std::make_unique<Walk>(address, i));
  together(walks, [](Walk& walk) { walk.signIn(); });
  const Clock::time_point start = Clock::now();
  together(walks, [resultsEach](Walk& walk) { walk.run(resultsEach); });
  report.seconds = millisecondsSince(start) / 1000;
  stop = true;
  device.join();

  std::vector<double> times;
  for (const auto& walk : walks) {
    times.insert(times.end(), walk->times.begin(), walk->times.end());
    report.slowestSignIn = std::max(report.slowestSignIn, walk->signInTime);
    report.faults += walk->faults;
    report.lostResults += walk->lostResults;
  }
  std::sort(times.begin(), times.end());
  report.requests = static_cast<int>(times.size());
  report.slowestHundredth = times[times.size() * 99 / 100];
  return report;
}
