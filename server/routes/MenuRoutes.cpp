#include "server/School.h"
#include "server/routes/Routes.h"
#include "server/web/Refusal.h"
#include "server/web/Text.h"

#include <nlohmann/json.hpp>

namespace {

using nlohmann::json;

constexpr int NEVER_PLAYED = -1000;

const MenuNode& node(const School& school, const Request& request, bool leaf) {
  const MenuNode* const found = school.menu.find(wholeNumber(request.part("node")).value_or(0));
  if (!found || found->leaf != leaf || found->isExercise())
    throw Refusal(404, "The menu has no such folder.");
  return *found;
}

json folderRow(const MenuNode& folder) {
  json row{{"id", folder.id}, {"name", folder.name}, {"leaf", folder.leaf}};
  if (folder.list) {
    row["menuable_type"] = "SpellingList";
    row["menuable_id"] = folder.list;
  }
  return row;
}

// What the app starts the exercise by, besides the game.
int idOf(const MenuNode& exercise) { return exercise.worksheet ? exercise.worksheet->id : exercise.list; }

json exerciseRow(const MenuNode& exercise) {
  return {{"id", exercise.id},           {"name", exercise.name},
          {"exe_id", idOf(exercise)},    {"game_id", exercise.game},
          {"subject", exercise.subject}, {"exercise_key", *exercise.exercises.begin()},
          {"exercise_id", exercise.id},  {"subjectId", 1}};
}

json scoreRow(const MenuNode& child, const std::map<std::string, ExerciseScore>& scores) {
  int complete = 0;
  ExerciseScore sum{};
  for (const std::string& exercise : child.exercises) {
    const auto played = scores.find(exercise);
    if (played == scores.end()) continue;
    ++complete;
    sum.latestPercent += played->second.latestPercent;
    sum.attempts += played->second.attempts;
    sum.totalPercent += played->second.totalPercent;
    sum.totalCredits += played->second.totalCredits;
    sum.totalSeconds += played->second.totalSeconds;
  }
  return {{"id", child.id},
          {"complete", complete},
          {"out_of", child.exercises.size()},
          {"latest_total_percent", sum.latestPercent},
          {"score", 0},
          {"total_credits", sum.totalCredits},
          {"total_percent", sum.totalPercent},
          {"total_time", sum.totalSeconds},
          {"total_attempts", sum.attempts}};
}

json exerciseScoreRow(const MenuNode& exercise, const std::map<std::string, ExerciseScore>& scores) {
  json row = scoreRow(exercise, scores);
  row["game_id"] = exercise.game;
  row["exe_id"] = idOf(exercise);
  row["score"] = row["complete"] == 0 ? json(NEVER_PLAYED) : row["latest_total_percent"];
  return row;
}

template <typename MakeRow>
Reply rows(const MenuNode& folder, MakeRow makeRow) {
  json list = json::array();
  for (const MenuNode* child : folder.children) list.push_back(makeRow(*child));
  return Reply::json(list);
}

template <typename MakeRow>
Reply scoreRows(const School& school, const Request& request, bool leaf, MakeRow makeRow) {
  const auto scores = school.plays.scores(request.student);
  return rows(node(school, request, leaf), [&](const MenuNode& child) { return makeRow(child, scores); });
}

Reply spellingList(const SpellingLists& lists, const Request& request) {
  const SpellingList* const list = lists.find(wholeNumber(request.part("list")).value_or(0));
  if (!list) throw Refusal(404, "There is no such spelling list.");
  std::string document = "<spelling_list><questions>";
  for (const SpellingQuestion& question : list->questions) {
    document += "<question><word>" + xmlEscaped(question.word) + "</word><sentence>" +
                xmlEscaped(question.sentence) + "</sentence></question>";
  }
  return Reply::xml(document + "</questions></spelling_list>");
}

}  // namespace

std::vector<Route> menuRoutes(School& school) {
  return {
      {"GET", "/nodeapi2/subject_menu/{node}.json", Access::Student,
       [&](const Request& request) { return rows(node(school, request, false), folderRow); }},
      {"GET", "/api/tablet/v1/exercises/{node}.json", Access::Student,
       [&](const Request& request) { return rows(node(school, request, true), exerciseRow); }},
      {"GET", "/nodeapi2/menu_results/{node}/user/{student}.json", Access::Student,
       [&](const Request& request) { return scoreRows(school, request, false, scoreRow); }},
      {"GET", "/nodeapi2/exercise_results/{node}/user/{student}.json", Access::Student,
       [&](const Request& request) { return scoreRows(school, request, true, exerciseScoreRow); }},
      {"GET", "/api/tablet/v1/spelling_lists/{list}.xml", Access::Student,
       [&](const Request& request) { return spellingList(school.lists, request); }},
      {"GET", "/api/tablet/v1/custom_spelling_lists/{list}.xml", Access::Student,
       [&](const Request& request) { return spellingList(school.teacherLists, request); }},
  };
}
