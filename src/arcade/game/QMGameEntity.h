#pragma once

#include "arcade/game/QMGameRipper.h"
#include "arcade/game/QMScene.h"

namespace arcade {

class QMGameLayer;

// Anything that a game shows: one ripped sequence at a place, with the origin of its art on it. Layers, lists
// and pools may hold it at once. Its pictures must be in the running game's ripper when it is made; without
// them it has no size, and the rules go on all the same.
class QMGameEntity : public stage::Object {
 public:
  static constexpr int DEFAULT_FRAME_SKIP = 4;

  // Backward runs begin at the end of the range. YOYO: there and back.
  enum class PlayBackMode { FORWARD_LOOPING, FORWARD, BACKWARD_LOOPING, BACKWARD, YOYO_LOOP, YOYO_SINGLE };

  explicit QMGameEntity(std::string spriteKey, std::string id = {});

  const std::string& id() const { return entry_->id; }
  const std::string& spriteKey() const { return entry_->spriteKey; }

  // Design pixels and degrees, clockwise. They hold before a layer has taken the entity, too.
  virtual double x() const { return entry_->place.x; }
  virtual double y() const { return entry_->place.y; }
  virtual double rotation() const { return entry_->rotation; }
  virtual void setX(double x) { entry_->place.x = x; }
  virtual void setY(double y) { entry_->place.y = y; }
  virtual void setRotation(double degrees) { entry_->rotation = degrees; }
  void setPlace(double x, double y) {
    setX(x);
    setY(y);
  }
  double scale() const { return entry_->scale; }
  void setScale(double scale) { entry_->scale = scale; }
  double alpha() const { return entry_->alpha; }
  void setAlpha(double alpha) { entry_->alpha = alpha; }
  // Of the picture; it turns and grows with the entity.
  const stage::Point& offset() const { return entry_->offset; }
  void setOffset(stage::Point offset) { entry_->offset = offset; }

  // Of the first frame, whatever the rotation.
  double width() const { return size_.x; }
  double height() const { return size_.y; }

  // Counts from 0.
  int frame() const { return entry_->frame; }
  void setFrame(int frame) { entry_->frame = frame; }
  int numFrames() const { return numFrames_; }

  // Until the last frame without an end.
  void play(int start = 0, int end = -1);
  void pause() { isPlaying_ = false; }
  bool isPlaying() const { return isPlaying_; }
  // Whether a run that comes to an end has done so.
  bool hasFinishedPlaying() const { return hasFinishedPlaying_; }
  void setPlayBackMode(PlayBackMode mode) { playBackMode_ = mode; }
  void setFrameSkip(int frameSkip) { frameSkip_ = frameSkip; }

  bool isOnStage() const { return layer_.get() != nullptr; }
  // It leaves at the end of the step.
  void markForDeletion() { markedForDeletion_ = true; }
  bool markedForDeletion() const { return markedForDeletion_; }
  // Leaves its layer at once.
  virtual void clearEntity();

  // Called by its layer: when it has come, and once in every step.
  virtual void addedToStage() {}
  virtual void update();

  std::string toString() const override;

 protected:
  // When a run has come to its end; the last frame stays.
  virtual void playComplete() {}

  QMScene::Entry& entry() { return *entry_; }

 private:
  friend class QMGameLayer;

  virtual void enterSpace() {}
  void advance();
  void turnBack(int step);

  std::shared_ptr<QMScene::Entry> entry_;
  stage::Weak<QMGameLayer> layer_;
  stage::Point size_;
  int numFrames_;
  bool markedForDeletion_ = false;

  PlayBackMode playBackMode_ = PlayBackMode::FORWARD_LOOPING;
  int frameSkip_ = DEFAULT_FRAME_SKIP;
  int skipCounter_ = 0;
  int start_ = 0;
  int end_ = 0;
  int step_ = 1;
  bool isPlaying_ = false;
  bool hasFinishedPlaying_ = false;
};

}  // namespace arcade
