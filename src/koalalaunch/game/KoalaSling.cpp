/*
 * Shows a pull as a frame: the length becomes a power, the power picks the frame, and snapBack
 * plays the range up to that frame.
 */
#include "koalalaunch/game/KoalaSling.h"

#include <cmath>

#include "arcade/game/QMGameManager.h"
#include "common/records/QMStaticVars.h"
#include "koalalaunch/game/KoalaLaunchSpriteConsts.h"

namespace koalalaunch {

namespace {

double widthOfLastFrame(const std::string& spriteKey) {
  const stage::PixelBuffer* picture = arcade::QMGameManager::gameRipper()->frames(spriteKey)->back().picture;
  return picture ? picture->width() / common::QMStaticVars::scaleAmount() : 0;
}

}  // namespace

KoalaSling::KoalaSling()
    : QMGameEntity(KoalaLaunchSpriteConsts::SLING), maxLength_(widthOfLastFrame(spriteKey())) {
  setPlayBackMode(PlayBackMode::BACKWARD);
  setFrameSkip(1);
}

void KoalaSling::setPower(double power) {
  power_ = std::clamp(power, 0., 1.);
  pause();
  // Rounding up makes the slightest pull visible: with 11 frames, a power of 0.01 gives 0.1 and so
  // frame 1.
  setFrame(static_cast<int>(std::ceil(power_ * (numFrames() - 1))));
}

void KoalaSling::drawSling(double rotation, double length) {
  setRotation(rotation);
  // A missing picture makes maxLength_ 0; a length of 0 or more then means full power, without a
  // division.
  setPower(length < maxLength_ ? length / maxLength_ : 1);
}

void KoalaSling::snapBack() { play(0, frame()); }

}  // namespace koalalaunch
