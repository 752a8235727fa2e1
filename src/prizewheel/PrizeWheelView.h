#pragma once

#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/QMView.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "prizewheel/FishComponent.h"
#include "prizewheel/WheelComponent.h"

namespace prizewheel {

// The prize wheel on the beach. It is spun once; where it stands still, the fish points to the prize, which
// is shown as soon as the server has it. Who leaves while it turns wins nothing; the school keeps the spin
// open.
class PrizeWheelView : public common::QMView {
 public:
  static constexpr const char* VIEW_NAME = common::ViewNamesConsts::PRIZE_WHEEL_VIEW;

  static constexpr const char* EXIT_PRIZE_WHEEL = "PrizeWheelView.exitPrizeWheel";
  static constexpr const char* SHOW_MINIGAME_QUERY = "PrizeWheelView.showMinigameQuery";

  std::string_view viewName() const override { return VIEW_NAME; }

  // Builds the screen and enables it.
  void setupMe();
  void enable() override;
  void disable() override;
  void showPrize();

 private:
  void createWheel();
  void spin();
  static int chooseSegment();
  void onSpinFinished();
  void savePrize();

  // None once it was pressed.
  stage::Ref<common::ButtonComponent> spinBtn_;
  stage::Ref<WheelComponent> wheel_;
  stage::Ref<FishComponent> fish_;
  stage::Ref<common::StaticSpriteComponent> defaultText_;
  int segment_ = 0;
};

}  // namespace prizewheel
