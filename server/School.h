#pragma once

#include "server/Options.h"
#include "server/lessons/ClassRoll.h"
#include "server/lessons/Menu.h"
#include "server/lessons/Playable.h"
#include "server/lessons/SpellingLists.h"
#include "server/lessons/SpokenTexts.h"
#include "server/lessons/Worksheets.h"
#include "server/speech/SoundShelf.h"
#include "server/state/Accounts.h"
#include "server/state/AnsweredRequests.h"
#include "server/state/AttemptBook.h"
#include "server/state/Database.h"
#include "server/state/ErrorNotices.h"
#include "server/state/Notebook.h"
#include "server/state/PlayBook.h"
#include "server/state/Sessions.h"

#include <nlohmann/json_fwd.hpp>

// Everything the school consists of: what it teaches, from the content files, and what it remembers, in the
// data folder. The routes work on it.
struct School {
  explicit School(const Options& options);

  // Enters the students of the content files that the data folder doesn't know yet.
  void enrol();
  // Forgets everything that any student did.
  void reset();
  // What the app learns of a student at sign-in.
  nlohmann::json signInRecord(int student) const;

  const Options options;
  const Playable playable;
  const SpellingLists lists;
  const Worksheets worksheets;
  const Menu menu;
  const ClassRoll roll;
  const SpokenTexts texts;
  SoundShelf sounds;
  Database database;
  Sessions sessions;
  Accounts accounts;
  PlayBook plays;
  AttemptBook attempts;
  AnsweredRequests answered;
  Notebook notebook;
  ErrorNotices notices;
};
