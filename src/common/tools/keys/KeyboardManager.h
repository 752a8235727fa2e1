#pragma once

#include "common/tools/keys/KeyPollTool.h"

namespace common {

// The hardware keyboard as one screen hears it: CustomEvents with the stage's KeyboardEvent as body, and only
// while the manager is switched on.
class KeyboardManager : public stage::EventDispatcher {
 public:
  static constexpr const char* KEY_DOWN = "KeyboardManager.keyDown";
  static constexpr const char* KEY_UP = "KeyboardManager.keyUp";

  explicit KeyboardManager(stage::Stage* stage) : stage_(stage) {}

  void enable();
  void disable();

  bool isKeyDown(int keyCode) const { return KeyPollTool::isDown(keyCode); }
  bool isKeyUp(int keyCode) const { return KeyPollTool::isUp(keyCode); }

 private:
  void onKeyDown(stage::Event& event);
  void onKeyUp(stage::Event& event);

  stage::Weak<stage::Stage> stage_;
};

}  // namespace common
