#include "arcade/game/QMGameEntity.h"

#include <algorithm>

#include "arcade/game/QMGameLayer.h"
#include "arcade/game/QMGameManager.h"
#include "common/records/QMStaticVars.h"
#include "common/tools/QMLogger.h"

namespace arcade {

namespace {

int lastNumber = 0;

QMGameRipper::Frames framesOf(std::string_view spriteKey) {
  if (const QMGameRipper* ripper = QMGameManager::gameRipper()) return ripper->frames(spriteKey);
  return std::make_shared<const std::vector<QMGameRipper::Frame>>(1);
}

}  // namespace

QMGameEntity::QMGameEntity(std::string spriteKey, std::string id) {
  if (id.empty()) id = "GameEntity" + std::to_string(++lastNumber);
  const QMGameRipper::Frames frames = framesOf(spriteKey);
  numFrames_ = static_cast<int>(frames->size());
  if (const stage::PixelBuffer* first = frames->front().picture)
    size_ = {first->width() / common::QMStaticVars::scaleAmount(),
             first->height() / common::QMStaticVars::scaleAmount()};
  entry_ = std::make_shared<QMScene::Entry>(
      QMScene::Entry{.id = std::move(id), .spriteKey = std::move(spriteKey)});
}

void QMGameEntity::play(int start, int end) {
  const int last = numFrames_ - 1;
  if (end == -1) end = last;
  start_ = std::clamp(start, 0, last);
  end_ = std::clamp(end, start_, last);
  if (start_ != start || end_ != end)
    common::QMLogger::warning(toString() + " can't play from " + std::to_string(start) + " to " +
                              std::to_string(end));
  const bool backward =
      playBackMode_ == PlayBackMode::BACKWARD || playBackMode_ == PlayBackMode::BACKWARD_LOOPING;
  step_ = backward ? -1 : 1;
  setFrame(backward ? end_ : start_);
  hasFinishedPlaying_ = false;
  isPlaying_ = true;
}

void QMGameEntity::update() {
  if (!isPlaying_) return;
  if (skipCounter_ == frameSkip_) {
    skipCounter_ = 0;
    advance();
  }
  ++skipCounter_;
}

void QMGameEntity::advance() {
  const int next = frame() + step_;
  if (next >= start_ && next <= end_) return setFrame(next);
  switch (playBackMode_) {
    case PlayBackMode::FORWARD_LOOPING: return setFrame(start_);
    case PlayBackMode::BACKWARD_LOOPING: return setFrame(end_);
    case PlayBackMode::YOYO_LOOP: return turnBack(-step_);
    case PlayBackMode::YOYO_SINGLE:
      if (step_ > 0) return turnBack(-1);
      break;
    default: break;
  }
  isPlaying_ = false;
  hasFinishedPlaying_ = true;
  playComplete();
}

void QMGameEntity::turnBack(int step) {
  step_ = step;
  setFrame(std::clamp(frame() + step_, start_, end_));
}

void QMGameEntity::clearEntity() {
  if (const stage::Ref<QMGameLayer> layer = layer_.get()) layer->letGo(this);
}

std::string QMGameEntity::toString() const { return className() + " " + id() + " (" + spriteKey() + ")"; }

}  // namespace arcade
