#pragma once

#include "spelling/games/WordCarrierComponent.h"

namespace spelling {

// Base of the word carriers that drift about in an area, which begins at their parent's corner.
class DriftingWordComponent : public WordCarrierComponent {
 public:
  void setBounds(double width, double height) { area = {width, height}; }
  void moveLoop() override;

 protected:
  // Called after each move.
  virtual void stayInArea() = 0;

  // Its lower right corner.
  stage::Point area;
  // Design units a frame
  stage::Point direction;
};

}  // namespace spelling
