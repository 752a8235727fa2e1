#include "server/state/AttemptBook.h"

#include "server/state/Clock.h"
#include "server/state/Database.h"

int AttemptBook::begin(int user, int worksheet) {
  const auto rows =
      database_.run("INSERT INTO attempts (user, exercise, created) VALUES (?, ?, ?) RETURNING id",
                    {user, worksheet, secondsNow()});
  return static_cast<int>(rows.at(0).number(0));
}

void AttemptBook::addMarking(int attempt, int question, const std::string& answers, int result, int seconds) {
  database_.run(
      "INSERT INTO markings (attempt, question, answers, result, seconds, created) "
      "SELECT id, ?, ?, ?, ?, ? FROM attempts WHERE id = ?",
      {question, answers, result, seconds, secondsNow(), attempt});
}
