#pragma once

#include "common/widgets/QMComponent.h"

namespace common {

// A card that hangs at its upper edge. It turns up and over that edge, and comes down again behind it.
class FlipBookCard : public QMComponent {
 public:
  // These bubble: it begins to come down, and it hangs as before.
  static constexpr const char* EVENT_ROTATED_270 = "FlipBookCard.ROTATED_270";
  static constexpr const char* EVENT_ROTATED = "FlipBookCard.ROTATED";

  // The content is printed on the front; none leaves it blank.
  FlipBookCard(QMComponent* front, QMComponent* back, QMComponent* content = nullptr);

  // Does nothing while it turns.
  void flip(double seconds);

  // What the card stands for.
  stage::Value tag;

 private:
  void turnTo(double degrees);

  stage::Ref<QMComponent> front_ = stage::make<QMComponent>();
  stage::Ref<QMComponent> back_;
  stage::Ref<stage::Tween> turn_;
  double degrees_ = 0;
};

}  // namespace common
