#include "arcade/play/HUDComponent.h"

#include "common/tools/consts/ColourConsts.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace arcade {

using common::ColourConsts;
using common::QMTextfieldComponent;

namespace {

constexpr double SPACING = 5;

}  // namespace

HUDComponent::HUDComponent(common::SpriteRipper* spriteRipper, const std::string& iconOrLabel,
                           const std::string& delimiter, const std::string& value, double maxValueWidth,
                           double fontSize)
    : HBox(SPACING) {
  if (spriteRipper->doesFrameExist(iconOrLabel)) {
    const auto icon = stage::make<common::StaticSpriteComponent>();
    icon->setupStaticSpriteComponent(spriteRipper, iconOrLabel);
    addComponent(icon);
  } else {
    write(iconOrLabel, fontSize, ColourConsts::ARCADE_UI_ORANGE, QMTextfieldComponent::NO_WIDTH);
  }
  write(delimiter, fontSize, ColourConsts::ARCADE_UI_GREY, QMTextfieldComponent::NO_WIDTH);
  value_ = write(value, fontSize, ColourConsts::ARCADE_UI_GREY, maxValueWidth);
  applyStyle(common::QMAlignment::ALIGN_CENTRE_VERTICAL);
}

stage::Ref<QMTextfieldComponent> HUDComponent::write(const std::string& text, double fontSize,
                                                     std::uint32_t colour, double width) {
  const auto field = stage::make<QMTextfieldComponent>();
  field->setupTextComponent(text, common::FontConsts::DYNAMIC_MIKADO_BOLD, fontSize, colour, width, 20, 0, 0,
                            false);
  addComponent(field);
  return field;
}

}  // namespace arcade
