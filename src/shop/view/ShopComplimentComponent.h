#pragma once

#include "common/widgets/text/FteTextComponent.h"

namespace shop {

// Kind words that rise after a purchase. None is said twice before all were said.
class ShopComplimentComponent : public common::QMComponent {
 public:
  // In design units.
  void setupComplimentComponent(double maxWidth) { maxWidth_ = maxWidth; }

  void showCompliment();
  // Hides them at the end.
  void tweenUp(double seconds);

 private:
  double maxWidth_ = 0;
  std::vector<const char*> pool_;
  stage::Ref<common::FteTextComponent> text_;
};

}  // namespace shop
