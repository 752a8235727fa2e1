#include "server/School.h"

#include "server/lessons/Marking.h"
#include "server/state/Clock.h"
#include "server/state/Secret.h"

#include <future>
#include <nlohmann/json.hpp>

namespace {

std::filesystem::path made(const std::filesystem::path& folder) {
  std::filesystem::create_directories(folder);
  return folder;
}

// By password. Works on all of them at once, for each takes its time.
std::map<std::string, std::string> hashesOf(const std::vector<const Enrolment*>& students) {
  std::map<std::string, std::future<std::string>> works;
  for (const Enrolment* student : students) {
    std::future<std::string>& work = works[student->password];
    if (!work.valid()) work = std::async(std::launch::async, passwordHash, student->password);
  }
  std::map<std::string, std::string> hashes;
  for (auto& [password, work] : works) hashes[password] = work.get();
  return hashes;
}

void addPastPlays(PlayBook& book, const Enrolment& student, int passRate) {
  for (const PastPlay& past : student.plays) {
    const Mark mark = markExercise(past.correct, past.outOf, passRate);
    book.add({student.id, past.exercise, mark.percent, past.correct, past.outOf, past.seconds, past.hints,
              mark.credits, mark.points, "", secondsNow() - past.daysAgo * 24 * 60 * 60});
  }
  book.giveBadges(student.id, passRate);
}

}  // namespace

School::School(const Options& started)
    : options(started),
      playable(options.content / "menu.json", options.wholeMenu),
      lists(options.content / "lists"),
      worksheets(options.content),
      menu(options.content / "whole-menu.json", playable, lists, worksheets),
      roll(options.content / "students.json", options.trials ? options.students : 0),
      texts(options.content),
      sounds(options.sounds),
      database(made(options.data) / "school.db"),
      sessions(database),
      accounts(database),
      plays(database),
      attempts(database),
      answered(database),
      notebook(database),
      notices(options.data / "notices", options.content / "error-reports.json") {
  enrol();
}

void School::enrol() {
  std::vector<const Enrolment*> fresh;
  for (const Enrolment& student : roll.students()) {
    if (!accounts.has(student.id)) fresh.push_back(&student);
  }
  const auto hashes = hashesOf(fresh);
  database.together([&] {
    for (const Enrolment* student : fresh) {
      accounts.add(*student, hashes.at(student->password));
      addPastPlays(plays, *student, signInRecord(student->id).at("passrate"));
    }
  });
}

void School::reset() {
  database.together([&] {
    for (const auto& table : database.run("SELECT name FROM sqlite_schema WHERE type = 'table'")) {
      database.run("DELETE FROM " + table.text(0));
    }
  });
  enrol();
}

nlohmann::json School::signInRecord(int student) const {
  const Enrolment& enrolment = roll.find(student);
  const Balance balance = accounts.balance(student);
  nlohmann::json record = nlohmann::json::parse(enrolment.profile);
  const MenuNode& root = menu.root(record.at("tablet_subject_menu"));
  record["id"] = student;
  record["credits"] = balance.credits;
  record["points"] = balance.points;
  record["tablet_menu_id"] = root.id;
  record["lock_student_subjects"] = nlohmann::json::array();
  for (const MenuNode* year : root.children) {
    const auto& seen = enrolment.years;
    if (std::find(seen.begin(), seen.end(), year->name) == seen.end()) continue;
    record["lock_student_subjects"].push_back({{"id", year->id}});
  }
  record.update(nlohmann::json::parse(accounts.changes(student)));
  return record;
}
