#include "turtleknock/play/TKEndOfRoundPopupView.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/tools/QMLogger.h"
#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "turtleknock/levels/TurtleKnockLevelConsts.h"
#include "turtleknock/records/TKLevelStarCalculator.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"

namespace turtleknock {

namespace {

constexpr const char* NEXT_LEVEL_BTN = "TKEndOfRoundPopupView.nextLevelBtn";
constexpr const char* END_LEVEL_STARS = "TKEndOfRoundPopupView.endLevelStars";
constexpr const char* LEVEL_FAILED_TURTLE = "TKEndOfRoundPopupView.levelFailedTurtle";

constexpr double PICTURE_Y = 185;
constexpr double SCORE_Y = 360;
constexpr double SCORE_SIZE = 45;

// Whether there is a next level that is still locked. After the very last one Next leads to the choice of
// levels.
bool isNextLevelLocked() {
  const TurtleKnockModuleVO& chosen = TurtleKnockModuleVO::getInstance();
  TurtleKnockUserDataVO& record = TurtleKnockUserDataVO::getInstance();
  if (record.isThereAnotherLevelForThisWorld(chosen.worldNum, chosen.levelNum))
    return record.isLevelLocked(chosen.worldNum, chosen.levelNum + 1);
  return record.isThereAnotherWorldForThisGame(chosen.worldNum) &&
         record.isLevelLocked(chosen.worldNum + 1, 1);
}

}  // namespace

void TKEndOfRoundPopupView::buildStage() {
  GameOverPopupShell::buildStage();
  if (userPassedRound_) return createStars();
  const auto turtle = createStaticSprite(LEVEL_FAILED_TURTLE, art("TKLevelFailedTurtle"), 0, PICTURE_Y);
  turtle->setX((backingComponent->skinWidth() - turtle->skinWidth()) / 2.);
}

void TKEndOfRoundPopupView::createButtons() {
  createMenuBtn(BTN_1_OF_3_X);
  createReplayBtn(BTN_2_OF_3_X);
  const auto next = createButton(NEXT_LEVEL_BTN, art("UiBtnNext"), BTN_3_OF_3_X, BTN_Y, false, true);
  const bool isUnlockedNow =
      userPassedRound_ && !arcade::ArcadeSecretCodeVO::getInstance().aCodeHasBeenUsedInThisGame();
  if (!isUnlockedNow && isNextLevelLocked()) next->deactivateMe();
}

void TKEndOfRoundPopupView::createText() {
  const int levelNum = TurtleKnockModuleVO::getInstance().levelNum;
  createHeader("Level " + std::to_string(levelNum) + (userPassedRound_ ? " Complete!" : " Failed!"));
  if (userPassedRound_)
    createTextComponent("My Score: " + formattedMyScore(), SCORE_SIZE, common::ColourConsts::ARCADE_UI_GREY,
                        SCORE_Y);
}

void TKEndOfRoundPopupView::createStars() {
  const TurtleKnockModuleVO& chosen = TurtleKnockModuleVO::getInstance();
  const int rating = TKLevelStarCalculator::calculateLevelStarRating(
      points_, TurtleKnockLevelConsts::ALL_WORLDS_AR()[chosen.worldNum - 1][chosen.levelNum - 1]);
  if (rating == 0)
    common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                            stage::Record{{"levelStarRating", rating}});
  const auto stars = createAnimatedSprite(END_LEVEL_STARS, art("TKEndOfRoundStars"), 0, PICTURE_Y);
  stars->overrideCurAnimFrame(std::max(0, rating - 1));
  stars->freezeAnim();
  stars->setX((backingComponent->skinWidth() - stars->skinWidth()) / 2.);
}

void TKEndOfRoundPopupView::onButtonClick(const std::string& buttonName) {
  if (buttonName == NEXT_LEVEL_BTN) return sendPopupEvent(NEXT_LEVEL_BTN_CLICK);
  GameOverPopupShell::onButtonClick(buttonName);
}

}  // namespace turtleknock
