#pragma once

#include "child/tour/Chapter.h"

// What the chapters share in which an arcade game is played.
namespace tour {

constexpr const char* PLAY = "startBtn";
constexpr const char* PAUSE = "PauseBtnName";

// Where the child sees a place of a game, which counts in design pixels.
stage::Point onScreen(stage::Point place);

// From the start of the app to the game's menu, where this button stands.
void signInAndOpenArcade(visit::Visit& visit, const char* island, const char* menuButton = PLAY);
// From the menu until the game runs.
void payForAPlay(visit::Visit& visit);
// From the menu to the popup that says what it brings.
void enterSecretCode(visit::Visit& visit, const char* code, const char* whatItBrings);

}  // namespace tour
