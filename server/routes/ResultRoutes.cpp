#include "server/School.h"
#include "server/lessons/Marking.h"
#include "server/routes/Routes.h"
#include "server/state/Clock.h"
#include "server/web/Refusal.h"

#include <nlohmann/json.hpp>

namespace {

using nlohmann::json;

constexpr int MOST_QUESTIONS = 500;
constexpr int LONGEST_PLAY = 24 * 60 * 60;

// What the app reports of a finished exercise.
struct Result {
  std::string exercise;
  int correct;
  int outOf;
  int seconds;
  int hints;
  std::string report;
};

json readAccomplishment(const Request& request) {
  const json data = json::parse(request.variable("data"), nullptr, false);
  if (!data.is_object() || !data.value("token", json()).is_string())
    throw Refusal(400, "data is no accomplishment.");
  return data;
}

// Nothing for a report of another form.
std::optional<Result> readResult(const json& data) {
  try {
    const json& results = data.at("accomplishments").at(0).at("exercise_results");
    return Result{data.at("exercise_key"),  results.at("correct"),     results.at("out_of"),
                  results.value("time", 0), results.value("hints", 0), results.value("report", "")};
  } catch (const json::exception&) {
    return std::nullopt;
  }
}

bool isPossible(const Result& result) {
  return result.correct >= 0 && result.correct <= result.outOf && result.outOf <= MOST_QUESTIONS &&
         result.seconds >= 0 && result.seconds <= LONGEST_PLAY && result.hints >= 0;
}

json reply(const json& data, const json& errors, const json& awards) {
  return {{"token", data.at("token")}, {"errors", errors}, {"awards", awards}};
}

// Stores the result and gives the awards for it. An exercise outside the menu is marked, but earns nothing.
json award(School& school, int student, const Result& result) {
  const int passRate = school.signInRecord(student).at("passrate");
  Mark mark = markExercise(result.correct, result.outOf, passRate);
  const bool counts = school.menu.hasExercise(result.exercise);
  if (!counts) mark.credits = mark.points = 0;
  json awards = json::array();
  awards.push_back({{"exercise_results",
                     {{"score", mark.percent},
                      {"time", result.seconds},
                      {"credits", mark.credits},
                      {"points", mark.points},
                      {"trophy", mark.trophy},
                      {"prize_wheel", "hide"},
                      {"hints", result.hints}}}});
  if (!counts) return awards;
  school.plays.add({student, result.exercise, mark.percent, result.correct, result.outOf, result.seconds,
                    result.hints, mark.credits, mark.points, result.report, secondsNow()});
  school.accounts.earn(student, mark.credits, mark.points);
  for (const std::string& badge : school.plays.giveBadges(student, passRate))
    awards.push_back({{"badge", badge}});
  return awards;
}

json accomplish(School& school, int student, const json& data) {
  if (data.value("type", json()) != "exercise") return reply(data, {"unknown accomplishment"}, json::array());
  const std::optional<Result> result = readResult(data);
  if (!result || !isPossible(*result)) return reply(data, {"impossible result"}, json::array());
  return reply(data, json::array(), award(school, student, *result));
}

// An accomplishment that comes again, because its reply was lost, is answered as before and earns nothing
// more.
Reply saveAccomplishment(School& school, const Request& request) {
  const json data = readAccomplishment(request);
  const std::string token = data.at("token");
  if (const auto known = school.plays.replyTo(request.student, token))
    return Reply::json(json::parse(*known));
  const json made = accomplish(school, request.student, data);
  if (made.at("errors").empty()) school.plays.keepReply(request.student, token, made.dump());
  return Reply::json(made);
}

}  // namespace

std::vector<Route> resultRoutes(School& school) {
  return {
      {"POST", "/api/tablet/v1/accomplishments.json", Access::StudentWithToken,
       [&](const Request& request) { return saveAccomplishment(school, request); }},
  };
}
