#include "stage/input/Keyboard.h"

#include "stage/device/Application.h"
#include "stage/input/KeyboardEvent.h"
#include "stage/input/Keys.h"

namespace stage {

void Keyboard::keyDown(int keyCode, char32_t character) {
  KeyboardEvent event(KeyboardEvent::KEY_DOWN, keyCode, character, isDown(keyCode));
  if (keyCode) held_[keyCode] = character;
  Application& application = Application::instance();
  if (!application.dispatchEvent(event)) return;
  if (stage_->dispatchEvent(event) && keyCode == keys::BACK) application.exit();
}

void Keyboard::keyUp(int keyCode) {
  const auto held = held_.extract(keyCode);
  if (keyCode && held.empty()) return;
  stage_->dispatchEvent(KeyboardEvent(KeyboardEvent::KEY_UP, keyCode, held.empty() ? 0 : held.mapped()));
}

std::set<int> Keyboard::heldKeys() const {
  std::set<int> codes;
  for (const auto& [code, character] : held_) codes.insert(code);
  return codes;
}

void Keyboard::releaseAll() {
  while (!held_.empty()) keyUp(held_.begin()->first);
}

}  // namespace stage
