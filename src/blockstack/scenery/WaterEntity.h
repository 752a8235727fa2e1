#pragma once

#include "arcade/game/QMGameEntity.h"

namespace blockstack {

// A strip of sea that bobs a little.
class WaterEntity : public arcade::QMGameEntity {
 public:
  static constexpr double ACCELERATION = 0.1;
  static constexpr double MAX_SPEED = 1;
  static constexpr int FRAMES_TO_SKIP = 2;

  // In reverse it begins at its lowest, going up.
  explicit WaterEntity(const std::string& spriteKey, bool reverse = false);

  // Where it rests.
  void setYPos(double y);

  void update() override;

 private:
  void bob();

  double actualY_ = 0;
  double waterYOffset_;
  bool goingDown_;
  double speed_ = 0;
  int skipper_ = 0;
};

}  // namespace blockstack
