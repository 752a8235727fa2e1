#include "sheepbounce/screens/SheepBounceMenus.h"

#include "common/records/AccomplishmentVO.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "sheepbounce/records/SheepBounceUserDataVO.h"

namespace sheepbounce {

using arcade::SecretCodeConsts;
using common::AccomplishmentConsts;

namespace {

constexpr const char* BACKGROUND = "UiBgSheepBounce";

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

struct Milestone {
  std::string_view code;
  const char* name;
};
constexpr Milestone MILESTONES[] = {
    {SecretCodeConsts::SHEEP_BLUE_SHEEP_CODE, AccomplishmentConsts::MS_SHEEP_BOUNCE_BLUE_SHEEP},
    {SecretCodeConsts::SHEEP_BLACK_SHEEP_CODE, AccomplishmentConsts::MS_SHEEP_BOUNCE_BLACK_SHEEP},
    {SecretCodeConsts::SHEEP_PINK_SHEEP_CODE, AccomplishmentConsts::MS_SHEEP_BOUNCE_PINK_SHEEP},
};

}  // namespace

void SheepBounceMainMenuView::buildStage() {
  createBackground(art(BACKGROUND));
  MainMenuShell::buildStage();
  createStaticSprite("mainmenuimage", art("assets.sheepbounce.MainMenuImage"), 145, 197);
}

void SheepBounceInstructionsView::buildStage() {
  createBackground(art(BACKGROUND));
  InstructionsShell::buildStage();
}

void SheepBounceInstructionsView::createComponents() {
  createInstructionPanel(art("assets.sheepbounce.InstructionsPanel"), INSTRUCTIONS);
}

void SheepBounceHighScoreView::buildStage() {
  createBackground(art(BACKGROUND));
  HighScoreShell::buildStage();
}

void SheepBounceHighScoreView::populateAllTimeHighScore() {
  allTimeHighScoreTextComponent->setText(
      "My High Score: " + std::to_string(SheepBounceUserDataVO::getInstance().allTimeHighScore()));
}

void SheepBounceSecretCodeView::buildStage() {
  createBackground(art(BACKGROUND));
  SecretCodeShell::buildStage();
}

void SheepBounceSecretCodeView::unlockAccomplishment(const std::string& code) {
  for (const Milestone& milestone : MILESTONES) {
    if (milestone.code != code) continue;
    addToAccomplishmentsAr(common::AccomplishmentVO::MSTONE, milestone.name);
    sendAccomplishmentEvent(AccomplishmentConsts::NAME_SHEEP_BOUNCE);
  }
}

}  // namespace sheepbounce
