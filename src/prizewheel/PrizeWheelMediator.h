#pragma once

#include "common/frame/QMMediator.h"

namespace prizewheel {

// Has the prize saved before the wheel's screen shows it, and leads from there to the menu or to a minigame.
class PrizeWheelMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "PrizeWheelMediator";

  explicit PrizeWheelMediator(const stage::Ref<common::QMView>& wheel);

  void onRegister() override;

 protected:
  void handlePopupOkClickLastAward() override;
  void handleAccomplishmentDataSendError() override { exit(); }

 private:
  void exit();

  // Awards that come before are those of earlier deeds.
  bool isPrizeGiven_ = false;
};

}  // namespace prizewheel
