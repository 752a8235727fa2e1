#pragma once

#include "common/frame/QMModule.h"

namespace prizewheel {

// Lets the student spin the prize wheel once, after an exercise that went well.
class PrizeWheelModule : public common::QMModule {
 public:
  static constexpr const char* NAME = "PrizeWheelModule";

  PrizeWheelModule() : QMModule(NAME) {}

  void startupDataProcessComplete() override;

 protected:
  void setupFacade() override;
};

}  // namespace prizewheel
