#pragma once

#include "common/records/requests/AccomplishmentDataRequest.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/QMView.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "prizewheel/FishComponent.h"
#include "prizewheel/WheelComponent.h"

namespace prizewheel {

// The prize wheel on the beach. It is spun once; where it stands still, the fish points to the prize, which
// is shown as soon as the server has it. The prize is chosen when the wheel begins to turn, and from then on
// it is the student's, also when nobody waits until the wheel stands.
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
  void clearViewData() override;
  void showPrize();
  // False until the wheel stands.
  bool isMinigameWon() const;

 private:
  void createWheel();
  void spin();
  static int chooseSegment();
  void keepComingPrize();
  void onSpinFinished();
  void savePrize();

  // None once it was pressed.
  stage::Ref<common::ButtonComponent> spinBtn_;
  stage::Ref<WheelComponent> wheel_;
  stage::Ref<FishComponent> fish_;
  stage::Ref<common::StaticSpriteComponent> defaultText_;
  int segment_ = 0;
  bool isTurning_ = false;
  // Lies in the outbox while the wheel turns.
  stage::Ref<common::AccomplishmentDataRequest> comingPrize_;
};

}  // namespace prizewheel
