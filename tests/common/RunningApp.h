#pragma once

#include "common/records/FlashVarsVO.h"
#include "common/records/device/AppInfoTool.h"
#include "stage/Runtime.h"

namespace common {

// A runtime on a driven clock, with the device and start settings of a computer and all other singletons new.
// Tests of screens and components derive from it.
class RunningApp : public testing::Test {
 private:
  struct Fresh {
    Fresh() { Singletons::reset(); }
    ~Fresh() { Singletons::reset(); }
  };

  Fresh before_;

 protected:
  explicit RunningApp(double width = 1024, double height = 768) {
    FlashVarsVO::getInstance().populateVO({.screenResolutionX = width,
                                           .screenResolutionY = height,
                                           .playingOnComputer = true,
                                           .appPath = AppInfoTool::getAppInfo().appPath});
  }

  stage::Runtime runtime{stage::StartOptions::driven()};
};

}  // namespace common
