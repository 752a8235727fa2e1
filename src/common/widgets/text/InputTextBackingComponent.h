#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace common {

// The picture behind an input text, with a look for the focus and one for a locked field. Its clip must be in
// the ripper, ripped as a button.
class InputTextBackingComponent : public AnimatedSpriteComponent {
 public:
  static constexpr const char* INPUT_TEXT_BACKING_DEFAULT = "_default_fra";
  static constexpr const char* INPUT_TEXT_BACKING_FOCUS = "_focus_fra";
  static constexpr const char* INPUT_TEXT_BACKING_LOCKED = "_locked_fra";

  void setupInputTextBackingComponent(SpriteRipper* spriteRipper, std::string_view baseName,
                                      const stage::Point& position, bool hasFocusState = true,
                                      bool hasLockedState = false);

  void selectMe();
  void deselectMe();
  void lockMe() override;
  void unlockMe() override;

  void clearComponentData() override;

 private:
  void show(const Sequence& sequence);

  Sequence focus_;
  Sequence locked_;
};

}  // namespace common
