#pragma once

#include "common/frame/LockingView.h"
#include "common/frame/QMMediator.h"

namespace common {

// Base of the mediators of screens that lock. It shows the message of the time-out and unlocks the screen on
// its OK. While requests of the core wait for a connection, the screen's time stands still.
class LockingMediator : public QMMediator {
 protected:
  LockingMediator(std::string mediatorName, const stage::Ref<LockingView>& screen);

 private:
  void followConnection();
};

}  // namespace common
