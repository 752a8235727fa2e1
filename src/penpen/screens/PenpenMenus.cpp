#include "penpen/screens/PenpenMenus.h"

#include "penpen/records/PenpenUserDataVO.h"

namespace penpen {

namespace {

constexpr const char* BACKGROUND = "PenpenMenuBackground";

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

}  // namespace

void PenpenMainMenuView::buildStage() {
  createBackground(art(BACKGROUND));
  MainMenuShell::buildStage();
  createStaticSprite("PenpenMainMenuView.mainMenuImage", art("assets.penpen.MainMenuImage"), 77, 240);
}

void PenpenInstructionsView::buildStage() {
  createBackground(art(BACKGROUND));
  InstructionsShell::buildStage();
}

void PenpenInstructionsView::createComponents() {
  InstructionsShell::createComponents();
  createInstructionPanel(art("assets.penpen.InstructionsPanel"), INSTRUCTIONS_PENPEN_AIR);
}

void PenpenSecretCodeView::buildStage() {
  createBackground(art(BACKGROUND));
  SecretCodeShell::buildStage();
}

void PenpenHighScoreView::buildStage() {
  createBackground(art(BACKGROUND));
  HighScoreShell::buildStage();
}

void PenpenHighScoreView::populateAllTimeHighScore() {
  allTimeHighScoreTextComponent->setText("My High Score: " +
                                         std::to_string(PenpenUserDataVO::getInstance().allTimeHighScore()));
}

}  // namespace penpen
