#pragma once

#include "arcade/game/QMInputDevice.h"
#include "stage/display/Stage.h"
#include "stage/input/PointerEvent.h"

namespace arcade {

// What the pointer does on the target; a press ends wherever the pointer is released.
class QMMouseDevice : public QMInputDevice {
 public:
  // Moves are told only when they are wanted.
  explicit QMMouseDevice(stage::Container* target, bool moveEnabled = false);

 private:
  void onPress(const stage::PointerEvent& event) { tell(QMInputEntry::DOWN, event); }
  void onClick(const stage::PointerEvent& event) { tell(QMInputEntry::CLICK, event); }
  void onMove(const stage::PointerEvent& event) { tell(QMInputEntry::MOVE, event); }
  void onRelease(const stage::PointerEvent& event);
  void tell(QMInputEntry::State state, const stage::PointerEvent& event);
};

}  // namespace arcade
