#pragma once

#include "common/records/FlashVarsVO.h"
#include "common/widgets/QMView.h"
#include "common/widgets/odometer/OdometerComponent.h"
#include "common/widgets/text/FontConsts.h"
#include "gallery/Page.h"
#include "stage/time/Timers.h"

namespace gallery {

// Counters at rest, and one that rolls from 95 to 1,205 and back.
class CounterPage : public Page {
 protected:
  void created() override {
    screen_->setFlashVarsVO(common::FlashVarsVO::getInstance());
    addChild(screen_);
    double y = 40;
    for (const double value : {0, 95, 999, 1205, 48210, 1234567, 1987654321}) {
      screen_->add(value, toolbar(), {500, y});
      screen_->add(value, shop(), {1000, y});
      y += 60;
    }
    rolling_ = screen_->add(95, toolbar(), {500, 520});
    screen_->enable();
    roll();
  }

 private:
  class Screen : public common::QMView {
   public:
    stage::Ref<common::OdometerComponent> add(double value, common::OdometerObject config, stage::Point at) {
      spriteRipper->ripSprite(stage::Library::instance().find("ToolbarMainView.CreditsIconName"),
                              common::OdometerComponent::CREDITS_ICON, 1, 1, false);
      config.initialValue = value;
      const auto counter = stage::make<common::OdometerComponent>();
      counter->setupOdometerComponent(spriteRipper, config);
      counter->setPlace(at.x, at.y);
      addComponent(counter);
      return counter;
    }
  };

  static common::OdometerObject toolbar() {
    return {.unscaledDigitWidth = 17,
            .unscaledDigitHeight = 30,
            .unscaledDigitSpacing = 1,
            .unscaledCommaXDelta = -3,
            .text = {.fontSize = 20, .fontName = common::FontConsts::CFF_KINGPIN, .fontColor = 0x2C4A6B}};
  }
  static common::OdometerObject shop() {
    return {.unscaledDigitWidth = 19,
            .unscaledDigitHeight = 32,
            .unscaledDigitSpacing = 1,
            .unscaledCommaXDelta = -6,
            .unscaledCommaYDelta = -8,
            .text = {.fontSize = 28, .fontName = common::FontConsts::CFF_MIKADO_BOLD, .fontColor = 0x4D2814}};
  }

  void roll() {
    rolling_->updateValue(std::exchange(next_, next_ == 95 ? 1205 : 95));
    stage::Timers::instance().callLater(2000, {this, &CounterPage::roll});
  }

  stage::Ref<Screen> screen_ = stage::make<Screen>();
  stage::Ref<common::OdometerComponent> rolling_;
  double next_ = 1205;
};

}  // namespace gallery
