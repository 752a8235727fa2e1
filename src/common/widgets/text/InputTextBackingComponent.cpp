#include "common/widgets/text/InputTextBackingComponent.h"

#include "common/tools/QMLogger.h"

namespace common {

void InputTextBackingComponent::setupInputTextBackingComponent(SpriteRipper* spriteRipper,
                                                               std::string_view baseName,
                                                               const stage::Point& position,
                                                               bool hasFocusState, bool hasLockedState) {
  const std::string base(baseName);
  setupAnimatedSpriteComponent(spriteRipper, base + INPUT_TEXT_BACKING_DEFAULT, position);
  if (hasFocusState) focus_ = createSequenceArray(base + INPUT_TEXT_BACKING_FOCUS);
  if (hasLockedState) locked_ = createSequenceArray(base + INPUT_TEXT_BACKING_LOCKED);
  setFrameSkip(FRAME_SKIP_2);
}

void InputTextBackingComponent::selectMe() {
  if (!focus_.empty()) show(focus_);
}

void InputTextBackingComponent::deselectMe() { show(defaultAnimAr()); }

void InputTextBackingComponent::lockMe() {
  if (locked_.empty())
    QMLogger::error(QMError("The input text's backing has no locked state"));
  else
    show(locked_);
  AnimatedSpriteComponent::lockMe();
}

void InputTextBackingComponent::unlockMe() {
  show(defaultAnimAr());
  AnimatedSpriteComponent::unlockMe();
}

void InputTextBackingComponent::show(const Sequence& sequence) {
  switchToNewState(sequence, {this, &InputTextBackingComponent::defaultStateFunc});
  updateSkin();
}

void InputTextBackingComponent::clearComponentData() {
  focus_.clear();
  locked_.clear();
  AnimatedSpriteComponent::clearComponentData();
}

}  // namespace common
