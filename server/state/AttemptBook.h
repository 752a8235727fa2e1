#pragma once

#include <string>

class Database;

// Which worksheets were begun, and how each of their questions was answered.
class AttemptBook {
 public:
  explicit AttemptBook(Database& database) : database_(database) {}

  // The attempt's id.
  int begin(int user, int worksheet);
  // Passes over an attempt that never began.
  void addMarking(int attempt, int question, const std::string& answers, int result, int seconds);

 private:
  Database& database_;
};
