/*
 * Turns pointer events into mouse entries and gives their places in design pixels. The target
 * reports presses, clicks and moves, its stage the releases.
 */
#include "arcade/game/QMMouseDevice.h"

#include "common/records/QMStaticVars.h"

namespace arcade {

using stage::PointerEvent;

// The target must already stand on a stage, because its stage() is used at once.
QMMouseDevice::QMMouseDevice(stage::Container* target, bool moveEnabled) {
  target->addEventListener(PointerEvent::PRESS, this, &QMMouseDevice::onPress);
  target->addEventListener(PointerEvent::CLICK, this, &QMMouseDevice::onClick);
  if (moveEnabled) target->addEventListener(PointerEvent::MOVE, this, &QMMouseDevice::onMove);
  target->stage()->addEventListener(PointerEvent::RELEASE, this, &QMMouseDevice::onRelease);
}

void QMMouseDevice::onRelease(const PointerEvent& event) {
  // The DOWN goes at once, not in endState(), so a press and release within one frame leave no
  // DOWN.
  removeIf([](const QMInputEntry& entry) { return entry.state == QMInputEntry::DOWN; });
  // Nothing is let go when another finger takes over.
  if (!event.pressed()) tell(QMInputEntry::UP, event);
}

void QMMouseDevice::tell(QMInputEntry::State state, const PointerEvent& event) {
  // At a scale of 2, the stage point (300, 100) is told as (150, 50).
  const double scale = common::QMStaticVars::scaleAmount();
  add({QMInputEntry::MOUSE, state, 0, {event.stagePoint().x / scale, event.stagePoint().y / scale}});
}

}  // namespace arcade
