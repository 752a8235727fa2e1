/*
 * Shows a looped hint picture until the player has held on for twenty frames in a row. The caller
 * feeds update once a frame, and the count it keeps decides whether show still adds anything.
 */
#include "penpen/game/FlyingLesson.h"

#include "common/records/FlashVarsVO.h"
#include "penpen/game/PenpenConsts.h"
#include "stage/library/Library.h"

namespace penpen {

namespace {

constexpr stage::Point PLACE{250, 100};

constexpr int COMPUTER_START_FRAME_NUM = 0;
constexpr int TABLET_START_FRAME_NUM = 2;
constexpr int FRAME_SKIP = 45;
// Who only taps doesn't hold on for so long.
constexpr int FRAMES_UNTIL_LEARNT = 20;

}  // namespace

FlyingLesson::FlyingLesson(arcade::QMGameManager& gameManager) {
  arcade::QMGameManager::gameRipper()->rip(stage::Library::instance().find("HoldToFly"), SPRITE_KEY,
                                           PenpenConsts::DEFAULT_RIPPER_KEY);
  gameManager.obtainLayer(layer_, 0);
}

void FlyingLesson::show() {
  if (isLearnt()) return;
  const auto picture = arcade::QMGameManager::addToLayer(*layer_, SPRITE_KEY, PLACE.x, PLACE.y);
  // The computer's picture plays frames 0 and 1, the tablet's 2 and 3.
  const int start = common::FlashVarsVO::getInstance().playingOnComputer() ? COMPUTER_START_FRAME_NUM
                                                                           : TABLET_START_FRAME_NUM;
  picture->setFrameSkip(FRAME_SKIP);
  picture->play(start, start + 1);
}

void FlyingLesson::hide() { layer_->markAllEntitiesForDeletion(); }

void FlyingLesson::update(bool isHeld) {
  // A release before the twentieth frame starts the count again. Once it reaches 20 it's no longer
  // touched, so the equality test in isLearnt stays true.
  if (!isLearnt()) framesHeld_ = isHeld ? framesHeld_ + 1 : 0;
}

bool FlyingLesson::isLearnt() const { return framesHeld_ == FRAMES_UNTIL_LEARNT; }

}  // namespace penpen
