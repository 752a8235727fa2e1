#include "server/lessons/ClassRoll.h"

#include "server/lessons/ContentFile.h"

#include <algorithm>
#include <nlohmann/json.hpp>

namespace {

constexpr int FIRST_TRIAL_STUDENT = 1001;

Enrolment readEnrolment(const nlohmann::ordered_json& entry) {
  Enrolment student{entry.at("id"),     entry.at("login"),          entry.at("password"), entry.at("credits"),
                    entry.at("points"), entry.at("profile").dump(), entry.at("years"),    {}};
  for (const auto& play : entry.at("plays")) {
    student.plays.push_back({play.at(0), play.at(1), play.at(2), play.at(3), play.at(4), play.at(5)});
  }
  return student;
}

}  // namespace

ClassRoll::ClassRoll(const std::filesystem::path& file, int trialStudents) {
  const auto content = readContentFile(file);
  for (const auto& entry : content.at("students")) students_.push_back(readEnrolment(entry));
  const Enrolment model = readEnrolment(content.at("trial_student"));
  for (int i = 0; i < trialStudents; ++i) {
    students_.push_back(model);
    students_.back().id = FIRST_TRIAL_STUDENT + i;
    students_.back().login += std::to_string(i + 1);
  }
}

const Enrolment& ClassRoll::find(int id) const {
  const auto found =
      std::find_if(students_.begin(), students_.end(), [id](const Enrolment& s) { return s.id == id; });
  if (found == students_.end()) throw std::runtime_error("no student has the id " + std::to_string(id));
  return *found;
}
