#pragma once

#include "common/specialmodel/SharedMasterExerciseVO.h"
#include "visit/Visit.h"

namespace tour {

// What children do in every spelling game, for the chapters in which they play.

constexpr const char* QUIT_RESULTS = "ExerciseResultsShell.ExitBtn";

const common::SharedMasterExerciseVO& exercise();
// What the child has heard.
const std::string& word();
bool isLastQuestion();

// Both from their instructions to the end.
void playStaticWords(visit::Visit& visit);
// Every word right.
void playSpellThisWord(visit::Visit& visit);
// With the awards out of the way.
void awaitTrophy(visit::Visit& visit);

}  // namespace tour
