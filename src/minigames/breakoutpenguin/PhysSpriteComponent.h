#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "stage/physics/Space.h"

namespace minigames {

// A sprite that follows a body of the physics, and takes it out of its space when it is cleared. The body
// knows it as its entity.
class PhysSpriteComponent : public common::AnimatedSpriteComponent {
 public:
  stage::Body* body() const { return body_; }

  // The corner of the picture stands half the body's size before the body's place.
  void updateSkin(int physXOffset = 0, int physYOffset = 0) override;
  void moveLoop() override;
  void clearComponentData() override;

 protected:
  // After the set-up as a sprite. The size is in design units; without one the picture begins at the body's
  // place.
  void setupPhysics(stage::Body* body, double width = 0, double height = 0);
  // In whole pixels.
  static double scaled(double length) { return std::trunc(length * scaleAmount()); }

 private:
  void matchBody();

  stage::Ref<stage::Body> body_;
  int bodyWidth_ = 0;
  int bodyHeight_ = 0;
};

}  // namespace minigames
