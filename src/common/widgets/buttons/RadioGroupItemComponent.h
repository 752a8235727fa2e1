#pragma once

#include "common/tools/elements/ArrayElementValue.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/buttons/RadioButtonComponent.h"
#include "stage/input/PointerEvent.h"

namespace common {

// One choice of a radio group: the button, and beside it the rich text of the choice. All of it is the
// button; a tapped word is heard as well.
class RadioGroupItemComponent : public HBox {
 public:
  RadioGroupItemComponent();

  void setup(SpriteRipper* spriteRipper, const ArrayElementValue& value, double unscaledMaxWidth);
  // Taps count up to there, and at least as far as the text reaches; in design units. 0 is for a choice that
  // has others beside it.
  void reachTo(double unscaledWidth);

  // Of the value.
  int id() const { return id_; }
  RadioButtonComponent& radioButton() const { return *radioButton_; }

  void correctState() { radioButton_->correct(); }
  void incorrectState() { radioButton_->wrong(); }
  void defaultState();

 private:
  void speak(stage::PointerEvent& event);

  int id_ = 0;
  stage::Ref<RadioButtonComponent> radioButton_ = stage::make<RadioButtonComponent>();
};

}  // namespace common
