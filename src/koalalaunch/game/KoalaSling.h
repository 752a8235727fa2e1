#pragma once

#include "arcade/game/QMGameEntity.h"

namespace koalalaunch {

// The rubber band. Its frames go from slack to fully stretched.
class KoalaSling : public arcade::QMGameEntity {
 public:
  KoalaSling();

  double maxLength() const { return maxLength_; }
  // How far it is stretched, from 0 to 1; kept between launches.
  double power() const { return power_; }
  void setPower(double power);

  // In degrees, and from the sling's own place.
  void drawSling(double rotation, double length);
  void snapBack();

 private:
  double maxLength_;
  double power_ = 0;
};

}  // namespace koalalaunch
