#include "server/School.h"
#include "server/routes/Routes.h"
#include "server/state/Clock.h"
#include "server/web/Refusal.h"
#include "server/web/Text.h"

#include <algorithm>
#include <nlohmann/json.hpp>

namespace {

using nlohmann::json;

constexpr int MOST_TASKS = 1000;

json taskRow(const Task& task, const Tasks::Scores& scores) {
  const auto last = Tasks::lastAttempt(task, scores);
  json row{{"id", task.id},
           {"name", task.name},
           {"task_template", {{"name", task.templateName}}},
           {"last_attempted", last ? json(timeText(*last)) : json()}};
  if (task.computerOnly) row["computer_only"] = true;
  return row;
}

// The done ones stand in the order in which they were done, newest first.
std::vector<const Task*> tasksOf(const School& school, int student, bool done, const Tasks::Scores& scores) {
  std::vector<const Task*> tasks;
  for (const int id : school.roll.find(student).tasks) {
    const Task& task = school.tasks.task(id);
    if (Tasks::finished(task, scores).has_value() == done) tasks.push_back(&task);
  }
  if (done) {
    std::stable_sort(tasks.begin(), tasks.end(), [&](const Task* one, const Task* other) {
      return Tasks::finished(*one, scores) > Tasks::finished(*other, scores);
    });
  }
  return tasks;
}

int numberOr(const Request& request, const char* name, int otherwise) {
  return request.variable(name).empty() ? otherwise : std::clamp(request.number(name), 1, MOST_TASKS);
}

Reply tasks(const School& school, const Request& request) {
  const Tasks::Scores scores = school.plays.taskScores(request.student);
  const bool done = request.variable("complete") == "complete";
  const std::vector<const Task*> tasks = tasksOf(school, request.student, done, scores);
  const std::size_t size = static_cast<std::size_t>(numberOr(request, "limit", MOST_TASKS));
  const std::size_t start = size * static_cast<std::size_t>(numberOr(request, "page", 1) - 1);
  json rows = json::array();
  for (std::size_t i = start; i < std::min(start + size, tasks.size()); ++i)
    rows.push_back(taskRow(*tasks[i], scores));
  return Reply::json({{"data", rows}});
}

json exerciseRow(const TaskExercise& exercise, int task, const Tasks::Scores& scores) {
  json plays = json::array();
  if (const auto played = scores.find(exercise.key); played != scores.end()) {
    for (const TaskScore& score : played->second)
      plays.push_back({{"score", score.percent}, {"created_at", timeText(score.time)}});
  }
  return {{"id", exercise.id},
          {"exercise_key", exercise.key},
          {"exercise_id", exercise.id},
          {"exe_id", exercise.resource},
          {"game_id", exercise.game},
          {"title", exercise.title},
          {"location", exercise.location},
          {"task_id", task},
          {"subject", exercise.subject},
          {"task_exercise_scores", plays}};
}

Reply task(const School& school, const Request& request) {
  const std::vector<int>& own = school.roll.find(request.student).tasks;
  const int id = wholeNumber(request.part("task")).value_or(0);
  if (std::find(own.begin(), own.end(), id) == own.end()) throw Refusal(404, "The student has no such task.");
  const Tasks::Scores scores = school.plays.taskScores(request.student);
  json rows = json::array();
  for (const TaskExercise& exercise : school.tasks.task(id).exercises)
    rows.push_back(exerciseRow(exercise, id, scores));
  return Reply::json({{"task", {{"lesson_plan_exercises", rows}}}});
}

}  // namespace

std::vector<Route> taskRoutes(School& school) {
  return {
      {"GET", "/api/tablet/v1/tasks.json", Access::Student,
       [&](const Request& request) { return tasks(school, request); }},
      {"GET", "/api/tablet/v1/tasks/{task}.json", Access::Student,
       [&](const Request& request) { return task(school, request); }},
  };
}
