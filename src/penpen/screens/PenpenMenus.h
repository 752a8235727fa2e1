#pragma once

#include "arcade/screens/HighScoreShell.h"
#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/SecretCodeShell.h"

namespace penpen {

// The arcade's menus; the game's table tells what stands on them.
using PenpenMainMenuView = arcade::MainMenuShell;
using PenpenInstructionsView = arcade::InstructionsShell;
using PenpenHighScoreView = arcade::HighScoreShell;
using PenpenSecretCodeView = arcade::SecretCodeShell;

constexpr const char* INSTRUCTIONS_PENPEN_AIR[] = {
    "Help Penpen fly his jetpack from the start to the end of each level. A level is complete when you make "
    "it to the end portal.",
    "To keep Penpen in the air, tap the screen. Be warned though, if he flies too high he'll crash into the "
    "ceiling, too low and he will crash into the ground.",
    "Running into obstacles breaks Penpen's jetpack, and causes him to crash. Avoid obstacles in Penpen's "
    "path by flying above or below them.",
    "Just like a car, Penpen's jetpack needs fuel to go. Use it all up and his jetpack will stop working. "
    "You can top up his tank by collecting extra fuel packs along the way.",
    "Earn bonus points by collecting fish for Penpen to eat. Red fish are worth 500 points, gold are worth "
    "200 and for collecting a silver fish you will be rewarded with 100 bonus points.",
    "You will find bonus lives are handy for the harder levels. To get more, collect the bonus life "
    "penguins.",
    "Collect the Slowmo icon to slow down time and help you navigate tricky sections!",
};

}  // namespace penpen
