#include "server/School.h"
#include "server/routes/Routes.h"
#include "server/state/Clock.h"
#include "server/web/Refusal.h"
#include "server/web/Text.h"

namespace {

constexpr int FIRST_GAME = 4;
constexpr std::size_t LEADERS = 5;

Reply saveScore(School& school, const Request& request) {
  const int game = request.number("gameId");
  const int score = request.number("score");
  if (game < FIRST_GAME || score <= 0) throw Refusal(422, "This is no score of an arcade game.");
  school.scores.add(game, {request.student, score, secondsNow()});
  return Reply::text("OK");
}

std::string leader(const ArcadeScore& score, const std::string& name) {
  return "<leader score=\"" + std::to_string(score.score) + "\" user_id=\"" + std::to_string(score.player) +
         "\" name=\"" + xmlEscaped(name) + "\" date=\"" + dayText(score.time) + "\"/>";
}

Reply leaderboard(const School& school, const Request& request) {
  std::string leaders;
  std::size_t count = 0;
  for (const ArcadeScore& score : school.scores.best(wholeNumber(request.part("game")).value_or(0))) {
    const std::string name = school.nameOf(score.player);
    if (name.empty()) continue;
    leaders += leader(score, name);
    if (++count == LEADERS) break;
  }
  return Reply::xml("<leaderboard>" + leaders + "</leaderboard>");
}

}  // namespace

std::vector<Route> arcadeRoutes(School& school) {
  return {
      {"POST", "/arcade_scores", Access::StudentWithToken,
       [&](const Request& request) { return saveScore(school, request); }},
      {"GET", "/arcade_leaderboard/{student}/{game}", Access::Student,
       [&](const Request& request) { return leaderboard(school, request); }},
  };
}
