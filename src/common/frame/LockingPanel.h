#pragma once

#include "common/widgets/QMComponent.h"

namespace common {

// A part of a LockingView that locks as a whole: until it is unlocked, nothing in it reacts or moves, whoever
// enables it.
class LockingPanel : public QMComponent {
 public:
  void enableMe() override {
    if (!locked()) QMComponent::enableMe();
  }
  void lockMe() override {
    QMComponent::lockMe();
    disableMe();
  }
  void unlockMe() override {
    QMComponent::unlockMe();
    enableMe();
  }
};

}  // namespace common
