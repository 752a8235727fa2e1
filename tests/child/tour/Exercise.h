#pragma once

#include "child/tour/Chapter.h"
#include "common/records/SharedMasterExerciseVO.h"

// What the chapters share in which a spelling game is played.
namespace tour {

constexpr const char* OK = "OkBtnAsset";
constexpr const char* QUIT_RESULTS = "ExerciseResultsShell.ExitBtn";

const common::SharedMasterExerciseVO& exercise();
// What the child has heard.
const std::string& word();
bool isLastQuestion();

// From the start of the app to the game's instructions.
void signInAndOpen(visit::Visit& visit, int gameId);
template <int GAME>
void signInAndOpen(visit::Visit& visit) {
  signInAndOpen(visit, GAME);
}
// Past the instructions.
void begin(visit::Visit& visit);
// Both from their instructions to the end, with every word right.
void playStaticWords(visit::Visit& visit);
void playSpellThisWord(visit::Visit& visit);
// With the awards out of the way.
void awaitTrophy(visit::Visit& visit);

}  // namespace tour
