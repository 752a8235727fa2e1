#pragma once

#include "common/widgets/boxes/HBox.h"
#include "common/widgets/text/QMTextfieldComponent.h"

namespace arcade {

// One value of a game and what it means: an icon or a word, a sign between, and the value.
class HUDComponent : public common::HBox {
 public:
  // A name that the ripper knows is shown as its picture, any other one as text. Sizes are in design units.
  HUDComponent(common::SpriteRipper* spriteRipper, const std::string& iconOrLabel,
               const std::string& delimiter = ":", const std::string& value = "0", double maxValueWidth = 60,
               double fontSize = 30);

  void updateValue(const std::string& text) { value_->setText(text); }

 private:
  stage::Ref<common::QMTextfieldComponent> write(const std::string& text, double fontSize,
                                                 std::uint32_t colour, double width);

  stage::Ref<common::QMTextfieldComponent> value_;
};

}  // namespace arcade
