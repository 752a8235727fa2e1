#pragma once

#include "gallery/Page.h"
#include "stage/time/Easing.h"
#include "stage/time/Timers.h"
#include "stage/time/Tween.h"

namespace gallery {

// Every easing side by side, there and back again.
class MotionPage : public Page {
 protected:
  void created() override {
    double y = 60;
    for (const auto& [name, easing] : EASINGS) {
      write(name, {30, y + 6});
      graphics().line({220, y}, {1180, y}, 1, 0xB0B8C4);
      auto ball = stage::make<stage::Container>();
      ball->graphics().fillCircle({0, 0}, 18, 0xD85050);
      ball->graphics().fillCircle({-6, -6}, 5, 0xFFFFFF, 0.6);
      ball->setPlace(240, y);
      addChild(ball);
      auto tween = stage::make<stage::Tween>(ball.get(), 1.5);
      tween->setEasing(easing);
      tweens_.push_back(tween);
      y += 62;
    }
    go();
  }

 private:
  struct Named {
    const char* name;
    stage::Easing easing;
  };
  static constexpr Named EASINGS[] = {{"linear", stage::easing::linear},
                                      {"quadratic in", stage::easing::quadraticIn},
                                      {"quadratic out", stage::easing::quadraticOut},
                                      {"sine out", stage::easing::sineOut},
                                      {"quintic in", stage::easing::quinticIn},
                                      {"quintic out", stage::easing::quinticOut},
                                      {"exponential out", stage::easing::exponentialOut},
                                      {"back out", stage::easing::backOut},
                                      {"elastic out", stage::easing::elasticOut},
                                      {"bounce out", stage::easing::bounceOut}};

  void go() {
    there_ = !there_;
    for (const auto& tween : tweens_) tween->to("x", there_ ? 1100 : 240);
    stage::Timers::instance().callLater(2000, {this, &MotionPage::go});
  }

  std::vector<stage::Ref<stage::Tween>> tweens_;
  bool there_ = false;
};

}  // namespace gallery
