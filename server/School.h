#pragma once

#include "server/Options.h"
#include "server/lessons/ClassRoll.h"
#include "server/lessons/Dictionary.h"
#include "server/lessons/Menu.h"
#include "server/lessons/Merchandise.h"
#include "server/lessons/Narration.h"
#include "server/lessons/SentenceFrames.h"
#include "server/lessons/SpellingLists.h"
#include "server/lessons/SpokenTexts.h"
#include "server/lessons/Tasks.h"
#include "server/lessons/Worksheets.h"
#include "server/speech/SoundShelf.h"
#include "server/state/Accounts.h"
#include "server/state/AddressBook.h"
#include "server/state/AnsweredRequests.h"
#include "server/state/Database.h"
#include "server/state/ErrorNotices.h"
#include "server/state/Notebook.h"
#include "server/state/NumberedFiles.h"
#include "server/state/OwnLists.h"
#include "server/state/Passwords.h"
#include "server/state/PlayBook.h"
#include "server/state/ScoreBoard.h"
#include "server/state/Sessions.h"
#include "server/state/Wardrobe.h"

#include <nlohmann/json_fwd.hpp>

// Everything the school consists of: what it teaches, from the content files, and what it remembers, in the
// data folder. The routes work on it.
struct School {
  explicit School(const Options& options);

  // Enters what the content files tell about the students and the data folder doesn't know yet.
  void enrol();
  // Reads all worksheets, which takes a while, and tells what is wrong with them.
  void checkWorksheets() const;
  // What the app learns of a student at sign-in.
  nlohmann::json signInRecord(int student) const;
  // The percentage that earns the student gold.
  int passRate(int student) const;
  // Of a student or a classmate; empty for somebody whom the school no longer knows.
  std::string nameOf(int player) const;

  const Options options;
  Passwords passwords;
  const SpellingLists lists;
  const SpellingLists teacherLists;
  const Worksheets worksheets;
  const Menu menu;
  const ClassRoll roll;
  const Tasks tasks;
  const Merchandise merchandise;
  const SpokenTexts texts;
  const Narration narration;
  const Dictionary dictionary;
  const SentenceFrames frames;
  SoundShelf sounds;
  Database database;
  Sessions sessions;
  Accounts accounts;
  PlayBook plays;
  OwnLists ownLists;
  AddressBook addresses;
  Wardrobe wardrobe;
  ScoreBoard scores;
  AnsweredRequests answered;
  Notebook notebook;
  ErrorNotices notices;
  NumberedFiles outbox;  // e-mails that a real school would send

 private:
  // Throws with the student's login.
  void check(const Enrolment& student) const;
  // Throws with the worksheet's file.
  void check(const Task& task) const;
  void enterBelongings(const Enrolment& student);
  // The members of the sign-in reply that don't change by playing, unless a trial has changed them.
  nlohmann::json profile(int student) const;
};
