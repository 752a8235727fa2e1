#pragma once

#include "common/tools/elements/ActionElementValue.h"
#include "common/widgets/buttons/ToggleButtonComponent.h"

namespace common {

// The switch of one change to a sentence, with the change's icon. Locked, it stays as it is.
class ComprehensionActionToggleButton : public ToggleButtonComponent {
 public:
  ComprehensionActionToggleButton(SpriteRipper* spriteRipper, std::string_view spriteName,
                                  ActionElementValue* action);

  ActionElementValue* action() const { return action_; }

  void enableMe() override;

 private:
  stage::Ref<ActionElementValue> action_;
};

}  // namespace common
