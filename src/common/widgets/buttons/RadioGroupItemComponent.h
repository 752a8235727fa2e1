#pragma once

#include "common/tools/elements/ArrayElementValue.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/buttons/RadioButtonComponent.h"

namespace common {

// One choice of a radio group: the button, and beside it the rich text of the choice.
class RadioGroupItemComponent : public HBox {
 public:
  RadioGroupItemComponent();

  void setup(SpriteRipper* spriteRipper, const ArrayElementValue& value, double unscaledMaxWidth);

  // Of the value.
  int id() const { return id_; }
  RadioButtonComponent& radioButton() const { return *radioButton_; }

  void correctState() { radioButton_->correct(); }
  void incorrectState() { radioButton_->wrong(); }
  void defaultState();

 private:
  int id_ = 0;
  stage::Ref<RadioButtonComponent> radioButton_ = stage::make<RadioButtonComponent>();
};

}  // namespace common
