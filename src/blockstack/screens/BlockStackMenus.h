#pragma once

#include "arcade/screens/HighScoreShell.h"
#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/SecretCodeShell.h"

namespace blockstack {

// The arcade's menus; the game's table tells what stands on them.
using BlockStackMainMenuView = arcade::MainMenuShell;
using BlockStackInstructionsView = arcade::InstructionsShell;
using BlockStackHighScoreView = arcade::HighScoreShell;
using BlockStackSecretCodeView = arcade::SecretCodeShell;

constexpr const char* INSTRUCTIONS[] = {
    "The aim of the game is to stack blocks as high as you can.",
    "The bird will fly each block across the screen one at a time.",
    "When the bird is in position, tap the screen to drop the block.",
    "If 12 or more blocks fall in the water you lose.",
};

}  // namespace blockstack
