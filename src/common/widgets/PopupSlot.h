#pragma once

#include "common/widgets/QMView.h"

namespace common {

// The place of one popup: a new one takes the place of the one before.
class PopupSlot {
 public:
  // A popup that is set up already.
  void show(const stage::Ref<QMView>& popup, stage::Container* holder);
  // A new one, which is set up first; by the result its owner listens to it.
  template <class Popup>
  Popup* open(const stage::Ref<Popup>& popup, stage::Container* holder) {
    giveSettings(*popup);
    popup->setupMe();
    show(popup, holder);
    return popup;
  }
  // Ends the popup without an answer.
  void clear();
  QMView* popup() const { return popup_; }

 private:
  static void giveSettings(QMView& popup);

  stage::Ref<QMView> popup_;
};

}  // namespace common
