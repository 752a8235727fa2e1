#pragma once

#include <map>
#include <set>

#include "child/visit/Visit.h"

namespace mash {

// Writes down what happens on the screen: which exercises a student has finished, and which plays were paid
// for. Compares that, and what the app shows, with what the school knows of the student.
class Ledger : public stage::Object {
 public:
  // What the students have by then is taken as given.
  Ledger(visit::Visit& visit, const std::vector<std::string>& students);

  // To be called after each deed of the child.
  void look();
  // To be called while nobody waits for an answer.
  void compare();
  // While the school fails, something may be missing there. Nothing may count twice all the same.
  void setSchoolFails(bool fails) { schoolFails_ = fails; }

  // What went wrong first; empty when nothing did.
  const std::string& fault() const { return fault_; }

 private:
  struct Account {
    std::string login;
    stage::Value before;
    // By the times at which they had begun; those with own words by their list.
    std::set<std::string> exercises = {};
    std::map<std::string, std::set<std::string>> ownExercises = {};
    int paid = 0;
  };

  // None while nobody is signed in.
  Account* account();
  // Also what the school has refused is missing there: the outbox offers it again at the next sign-in.
  bool mayLack() const;
  void onExerciseEnd();
  void onRoundBegin();

  void compareBalance(const stage::Value& school);
  void compareExercises(const Account& own, const stage::Value& school);
  void compareLists(const stage::Value& school);
  void compareProgress(const stage::Value& school);
  void expect(const std::string& what, double here, double atSchool);

  visit::Visit& visit_;
  std::map<int, Account> accounts_;
  bool schoolFails_ = false;
  std::string fault_;
};

}  // namespace mash
