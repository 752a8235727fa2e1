/*
 * Passes the stage's key events on as the manager's own. enable() and disable() must name the same
 * events and handlers, or a listener would stay behind; both do nothing once the stage is gone.
 * isKeyDown() and isKeyUp() don't depend on them, as they ask the keyboard itself.
 */
#include "common/tools/keys/KeyboardManager.h"

#include "common/tools/events/CustomEvent.h"
#include "common/tools/events/EventBody.h"
#include "stage/input/KeyboardEvent.h"

namespace common {

using stage::KeyboardEvent;

void KeyboardManager::enable() {
  if (!stage_) return;
  stage_->addEventListener(KeyboardEvent::KEY_DOWN, this, &KeyboardManager::onKeyDown);
  stage_->addEventListener(KeyboardEvent::KEY_UP, this, &KeyboardManager::onKeyUp);
}

void KeyboardManager::disable() {
  if (!stage_) return;
  stage_->removeEventListener(KeyboardEvent::KEY_DOWN, this, &KeyboardManager::onKeyDown);
  stage_->removeEventListener(KeyboardEvent::KEY_UP, this, &KeyboardManager::onKeyUp);
}

void KeyboardManager::onKeyDown(stage::Event& event) {
  // This KEY_DOWN is the class's own, not KeyboardEvent's.
  dispatchEvent(CustomEvent(KEY_DOWN, EventBody::of(event)));
}
void KeyboardManager::onKeyUp(stage::Event& event) {
  dispatchEvent(CustomEvent(KEY_UP, EventBody::of(event)));
}

}  // namespace common
