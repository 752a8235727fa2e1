#pragma once

#include "server/state/AddressBook.h"

#include <filesystem>
#include <map>
#include <string>
#include <vector>

// An exercise that a student had played before the school opened. In a list the oldest stands first.
struct PastPlay {
  int daysAgo;
  std::string exercise;
  int correct;
  int outOf;
  int seconds;
  int hints;

  std::int64_t time() const;
};

// A list of words that a student had made before the school opened. Its plays name the game as the exercise.
struct PastList {
  std::string name;
  std::vector<std::string> words;
  std::vector<PastPlay> plays;
};

// What a student had before the school opened.
struct Belongings {
  std::vector<PastPlay> taskPlays;  // their exercises are those of the student's tasks
  std::vector<PastList> lists;
  std::vector<Address> addresses;
  std::vector<std::string> items;
  std::vector<std::string> look;  // those of the items that the avatar wears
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
  std::vector<int> tasks;
  Belongings belongings;
};

// Somebody whom the students know from the arcade games only.
struct Classmate {
  int id;  // below 0, where no student's is
  std::string name;
  std::map<int, int> scores;  // by game
};

// The students of the school, read from a file.
class ClassRoll {
 public:
  // Adds as many further students for load trials as asked: "student1" and so on, with one password.
  ClassRoll(const std::filesystem::path& file, int trialStudents);

  const std::vector<Enrolment>& students() const { return students_; }
  const std::vector<Classmate>& classmates() const { return classmates_; }
  // When its file was last written.
  std::int64_t time() const { return time_; }
  bool has(int id) const;
  // Throws for an unknown id.
  const Enrolment& find(int id) const;

 private:
  std::int64_t time_;
  std::vector<Enrolment> students_;
  std::vector<Classmate> classmates_;
};
