#include "knocks/Search.h"

#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <functional>
#include <random>

#include "common/tools/QMJson.h"
#include "players/turtleknock/KnockPlayer.h"
#include "turtleknock/records/TKLevelStarCalculator.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"

namespace knocks {

namespace {

using players::KnockPlayer;
using turtleknock::TKLevelLayoutObject;

constexpr double FIRST_ANGLE = 0.5;
constexpr double ANGLE_STEP = 0.5;
constexpr int ANGLES = 172;
constexpr int BEAM = 5;
constexpr int LUCKY_TRIES = 24;

// What a copy tells the process that waits for it.
struct Told {
  double points;
  int turtlesLeft;
  int stars;
  bool isPassed;
};

// Memory that copies of the process write into.
template <class T>
class Shared {
 public:
  explicit Shared(std::size_t count) : count_(count) {
    items_ = static_cast<T*>(
        mmap(nullptr, count * sizeof(T), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0));
    std::fill(items_, items_ + count, T{});
  }
  ~Shared() { munmap(items_, count_ * sizeof(T)); }
  Shared(const Shared&) = delete;
  T& operator[](std::size_t i) { return items_[i]; }

 private:
  std::size_t count_;
  T* items_;
};

// Runs each deed in a copy of this process.
void inCopies(int count, int processes, const std::function<void(int)>& deed) {
  int running = 0;
  for (int i = 0; i < count; ++i) {
    if (running == processes) {
      wait(nullptr);
      --running;
    }
    if (fork() == 0) {
      deed(i);
      _exit(0);
    }
    ++running;
  }
  while (running-- > 0) wait(nullptr);
}

void choose(const std::string& levelText) {
  auto& chosen = turtleknock::TurtleKnockModuleVO::getInstance();
  chosen.levelTest = true;
  chosen.worldNum = chosen.levelNum = 1;
  chosen.level = levelText;
}

class Search {
 public:
  Search(const std::string& levelText, int processes)
      : level_(common::QMJson::parse(levelText)), shots_(int(level_.numOfShots())), processes_(processes) {}

  Findings run() {
    Findings findings;
    findings.fault = fault();
    if (!findings.fault.empty()) return findings;
    const std::vector<Shots> passing = passingShots();
    chooseBest(passing, findings);
    tryLuck(findings);
    return findings;
  }

  std::string fault() const {
    if (!player_->isAtRest()) return "it does not come to rest";
    if (player_->round().points() != 0) return "something falls into the sea by itself";
    for (const auto& pob : player_->round().dryDynamicPhysEntities())
      if (turtleknock::TKPobKind::isTurtle(pob->itemType()) && pob->frame() != 0) return "a turtle is hurt";
    return "";
  }

 private:
  struct Try {
    Shots shots;
    double worth;
  };

  Told tell(const KnockPlayer& player) const {
    const auto& round = player.round();
    return {round.points(), round.turtlesLeft(), 0, player.isPassed()};
  }

  Told playToTheEnd(const Shots& shots) const {
    player_->shootAll(shots);
    player_->finish();
    Told told = tell(*player_);
    if (told.isPassed)
      told.stars = turtleknock::TKLevelStarCalculator::calculateLevelStarRating(told.points, level_);
    return told;
  }

  std::vector<Told> playAll(const std::vector<Shots>& all) const {
    Shared<Told> told(all.size());
    inCopies(int(all.size()), processes_, [&](int i) { told[i] = playToTheEnd(all[i]); });
    std::vector<Told> results;
    for (std::size_t i = 0; i < all.size(); ++i) results.push_back(told[i]);
    return results;
  }

  // From the best beginnings on, one shot after the other.
  std::vector<Shots> passingShots() const {
    std::vector<Try> beginnings{{}};
    std::vector<Shots> passing;
    for (int shot = 0; shot < shots_ && passing.size() < 12; ++shot) {
      const int groups = beginnings.size() < 3 ? 6 : 1;
      Shared<Told> told(beginnings.size() * ANGLES);
      inCopies(int(beginnings.size()) * groups, processes_, [&](int task) {
        const int from = task / groups;
        player_->shootAll(beginnings[from].shots);
        for (int i = task % groups; i < ANGLES; i += groups)
          inCopies(1, 1, [&](int) {
            player_->shoot(FIRST_ANGLE + i * ANGLE_STEP);
            told[from * ANGLES + i] = tell(*player_);
          });
      });
      std::vector<Try> next;
      for (std::size_t from = 0; from < beginnings.size(); ++from)
        for (int i = 1; i + 1 < ANGLES; ++i) {
          const std::size_t here = from * ANGLES + i;
          Shots shots = beginnings[from].shots;
          shots.push_back(FIRST_ANGLE + i * ANGLE_STEP);
          if (told[here].turtlesLeft == 0 && told[here - 1].turtlesLeft + told[here + 1].turtlesLeft < 2)
            passing.push_back(shots);
          // Who aims a little off should not lose it all.
          next.push_back({shots, told[here].points + (told[here - 1].points + told[here + 1].points) / 2});
        }
      std::ranges::stable_sort(next, std::ranges::greater(), &Try::worth);
      beginnings = different(next);
    }
    return passing;
  }

  static std::vector<Try> different(const std::vector<Try>& sorted) {
    std::vector<Try> chosen;
    for (const Try& each : sorted) {
      const bool isNew = std::ranges::none_of(chosen, [&](const Try& other) {
        return other.worth == each.worth || (std::equal(other.shots.begin(), other.shots.end() - 1, each.shots.begin()) &&
                                             std::abs(other.shots.back() - each.shots.back()) < 2);
      });
      if (isNew) chosen.push_back(each);
      if (chosen.size() == BEAM) break;
    }
    return chosen;
  }

  static Shots shifted(Shots shots, double by) {
    for (double& shot : shots) shot += by;
    return shots;
  }

  void chooseBest(const std::vector<Shots>& passing, Findings& findings) const {
    std::vector<Shots> all;
    for (const Shots& shots : passing)
      for (const double by : {0., -0.5, 0.5}) all.push_back(shifted(shots, by));
    const std::vector<Told> told = playAll(all);
    double best = -1, worst = 1e9;
    for (std::size_t i = 0; i < told.size(); i += 3) {
      if (!told[i].isPassed) continue;
      const bool isSteady = told[i + 1].isPassed && told[i + 2].isPassed;
      const double worth = told[i].points + (isSteady ? 100'000 : 0) + (told[i].stars == 3 ? 200'000 : 0);
      if (worth > best) {
        best = worth;
        findings.best = all[i];
        findings.ofBest = {true, told[i].points, told[i].stars};
        findings.isSteady = isSteady;
      }
      if (told[i].points < worst) {
        worst = told[i].points;
        findings.clumsy = all[i];
      }
    }
  }

  void tryLuck(Findings& findings) const {
    std::mt19937 chance(7);
    std::vector<Shots> tries(LUCKY_TRIES, Shots(shots_));
    for (Shots& shots : tries)
      for (double& shot : shots) shot = chance() % 870 / 10.;
    const std::vector<Told> told = playAll(tries);
    for (std::size_t i = 0; i < tries.size(); ++i) {
      if (!told[i].isPassed) continue;
      findings.luck += 1. / LUCKY_TRIES;
      if (told[i].stars < findings.ofBest.stars) findings.clumsy = tries[i];
    }
  }

  TKLevelLayoutObject level_;
  int shots_;
  int processes_;
  stage::Ref<KnockPlayer> player_ = stage::make<KnockPlayer>();
};

}  // namespace

std::string faultOf(const std::string& levelText) {
  choose(levelText);
  return Search(levelText, 1).fault();
}

Findings findShots(const std::string& levelText, int processes) {
  choose(levelText);
  return Search(levelText, processes).run();
}

}  // namespace knocks
