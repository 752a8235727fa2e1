/*
 * Turns key events into entries and keeps a DOWN entry for as long as its key is held. A release
 * puts an UP entry in its place, which lasts until endState(). reset() notes the held keys in
 * stale_, and those stay silent until they are let go.
 */
#include "arcade/game/QMKeyboardDevice.h"

#include <algorithm>

#include "stage/input/Keyboard.h"
#include "stage/input/KeyboardEvent.h"

namespace arcade {

using stage::KeyboardEvent;

namespace {

// A popup may have swallowed the key's release.
bool isHeld(int keyCode) { return stage::Keyboard::instance().isDown(keyCode); }

}  // namespace

QMKeyboardDevice::QMKeyboardDevice(stage::Stage* stage) {
  stage->addEventListener(KeyboardEvent::KEY_DOWN, this, &QMKeyboardDevice::onKeyDown);
  stage->addEventListener(KeyboardEvent::KEY_UP, this, &QMKeyboardDevice::onKeyUp);
}

void QMKeyboardDevice::onKeyDown(const stage::Event& event) {
  const int keyCode = static_cast<const KeyboardEvent&>(event).keyCode();
  // An UP of the same frame does not count here, so a quick second press stands beside it.
  const auto isThisKey = [&](const QMInputEntry& entry) {
    return entry.keyCode == keyCode && entry.state == QMInputEntry::DOWN;
  };
  // A held key repeats.
  if (stale_.contains(keyCode) || std::any_of(entries().begin(), entries().end(), isThisKey)) return;
  add({QMInputEntry::KEYBOARD, QMInputEntry::DOWN, keyCode});
}

void QMKeyboardDevice::onKeyUp(const stage::Event& event) {
  const int keyCode = static_cast<const KeyboardEvent&>(event).keyCode();
  // The press was dropped by the reset, so the game gets no UP for it either.
  if (stale_.erase(keyCode) > 0) return;
  removeIf([&](const QMInputEntry& entry) { return entry.keyCode == keyCode; });
  add({QMInputEntry::KEYBOARD, QMInputEntry::UP, keyCode});
}

void QMKeyboardDevice::endState() {
  QMInputDevice::endState();
  removeIf([](const QMInputEntry& entry) { return !isHeld(entry.keyCode); });
  std::erase_if(stale_, [](int keyCode) { return !isHeld(keyCode); });
}

void QMKeyboardDevice::reset() {
  // Must run before the base clears the entries, which are the only list of keys to look through.
  for (const QMInputEntry& entry : entries())
    if (isHeld(entry.keyCode)) stale_.insert(entry.keyCode);
  QMInputDevice::reset();
}

}  // namespace arcade
