#pragma once

#include <filesystem>
#include <string>
#include <vector>

// An exercise that a student had played before the school opened.
struct PastPlay {
  int daysAgo;
  std::string exercise;
  int correct;
  int outOf;
  int seconds;
  int hints;
};

// A student as the school first knows them.
struct Enrolment {
  int id;
  std::string login;
  std::string password;
  int credits;
  int points;
  std::string profile;  // JSON object: the members of the sign-in reply that don't change by playing
  std::vector<std::string> years;  // names of the only years that the student sees; empty = all
  std::vector<PastPlay> plays;
};

// The students of the school, read from a file.
class ClassRoll {
 public:
  // Adds as many further students for load trials as asked: "student1" and so on, with one password.
  ClassRoll(const std::filesystem::path& file, int trialStudents);

  const std::vector<Enrolment>& students() const { return students_; }
  const Enrolment& find(int id) const;

 private:
  std::vector<Enrolment> students_;
};
