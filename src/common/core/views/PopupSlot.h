#pragma once

#include "common/core/views/QMView.h"

namespace common {

// The place of one popup: a new one takes the place of the one before.
class PopupSlot {
 public:
  void show(const stage::Ref<QMView>& popup, stage::Container* holder);
  // Ends the popup without an answer.
  void clear();
  QMView* popup() const { return popup_; }

 private:
  stage::Ref<QMView> popup_;
};

}  // namespace common
