#pragma once

#include "common/frame/QMModuleJunctionMediator.h"
#include "common/frame/QMModuleMediator.h"
#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "common/records/AccomplishmentVO.h"
#include "prizewheel/PrizeWheelMediator.h"
#include "prizewheel/PrizeWheelModule.h"
#include "prizewheel/PrizeWheelModuleFacade.h"
#include "prizewheel/PrizeWheelView.h"
#include "stage/time/Timers.h"

namespace prizewheel {

// The module's end of the pipes. The launcher's word of the award covers the wheel, so it comes a moment
// after the prize, or when the student leaves before.
class PrizeWheelModuleJunctionMediator : public common::QMModuleJunctionMediator {
 public:
  static constexpr const char* NAME = "PrizeWheelModuleJunctionMediator";

  PrizeWheelModuleJunctionMediator()
      : QMModuleJunctionMediator(
            NAME, {P::S2M_PRIZE_WHEEL_MODULE_SEND_STARTUP_DATA, PrizeWheelModuleFacade::STARTUP_DATA_RECEIVED,
                   P::M2S_EXIT_PRIZE_WHEEL_MODULE}) {
    addOutgoing({PrizeWheelModuleFacade::LOAD_MINIGAME_MODULE, P::M2S_LOAD_MINIGAME_MODULE, nullptr});
    on(PrizeWheelModuleFacade::SHOW_AWARD_SUCCESS_POPUP, [this] {
      isAwardUntold_ = true;
      stage::Timers::instance().callLater(TIME_FOR_JOY,
                                          {this, &PrizeWheelModuleJunctionMediator::tellOfAward});
    });
  }

  void handlePipeMessage(const mvc::PipeMessage& message) override {
    if (message.type == P::S2M_CLEAR_CUR_MODULE_DATA) tellOfAward();
    QMModuleJunctionMediator::handlePipeMessage(message);
  }

 private:
  using P = common::PipeAwareModuleConsts;

  static constexpr double TIME_FOR_JOY = 2500;

  // None is left after a sign-out.
  void tellOfAward() {
    if (std::exchange(isAwardUntold_, false) && common::AccomplishmentVO::getInstance().hasAwardsRemaining())
      sendMessageToShell(P::M2S_SHOW_AWARD_SUCCESS_POPUP);
  }

  bool isAwardUntold_ = false;
};

class PrizeWheelModuleMediator : public common::QMModuleMediator {
 public:
  static constexpr const char* NAME = "PrizeWheelModuleMediator";

  explicit PrizeWheelModuleMediator(const stage::Ref<PrizeWheelModule>& module)
      : QMModuleMediator(NAME, module, PrizeWheelModuleFacade::STARTUP_DATA_RECEIVED) {}

 protected:
  std::vector<Screen> screens() const override {
    return {screen<PrizeWheelMediator>(PrizeWheelView::VIEW_NAME)};
  }
};

}  // namespace prizewheel
