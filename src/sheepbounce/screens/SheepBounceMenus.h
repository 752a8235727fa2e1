#pragma once

#include "arcade/screens/HighScoreShell.h"
#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/SecretCodeShell.h"

namespace sheepbounce {

// The arcade's menus; the game's table tells what stands on them.
using SheepBounceMainMenuView = arcade::MainMenuShell;
using SheepBounceInstructionsView = arcade::InstructionsShell;
using SheepBounceHighScoreView = arcade::HighScoreShell;

// Three of the sheep are milestones.
class SheepBounceSecretCodeView : public arcade::SecretCodeShell {
  void unlockAccomplishment(const std::string& code) override;
};

constexpr const char* INSTRUCTIONS[] = {
    "The aim of the game is to bounce Cloud the sheep up in the air as many times in a row as possible. Make "
    "him bounce by tapping him.",
    "The more times he bounces in a row, the more points you get, but watch out, if he hits the ground your "
    "points will reset back to zero.",
    "Earn bonus points for every piece of fruit you collect. The type of fruit determines how many bonus "
    "points you will receive.",
    "If Cloud collides with a bumper he will bounce higher and further than normal.",
    "If Cloud collides with a multiplier pickup he will split in two. Points will continue to be collected "
    "as long as one Cloud is in the air.",
};

}  // namespace sheepbounce
