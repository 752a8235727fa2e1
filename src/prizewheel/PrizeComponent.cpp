#include "prizewheel/PrizeComponent.h"

#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "common/widgets/text/FteTextComponent.h"

namespace prizewheel {

namespace {

// In design units.
constexpr double BOARD_WIDTH = 290;
constexpr stage::Point ICON{-55, -31};
constexpr double TILT = -3;

constexpr std::uint32_t RED = 0xB93A32;
constexpr std::uint32_t BLUE = 0x2B6CB0;

constexpr double SECONDS_TO_POP_UP = 0.6;
constexpr double FIRST_SCALE = 0.3;

}  // namespace

void PrizeComponent::setupMe(common::SpriteRipper* spriteRipper, const Prize& prize) {
  drawFrom(spriteRipper);
  createLine("Great Spin!", -110, 40, RED);
  createLine("You scored", -68, 30, BLUE);
  const auto icon = createAnimatedSprite("TreasureIcon", art("PrizeWheelTreasureTypes"), ICON.x, ICON.y);
  icon->overrideCurAnimFrame(prize.frame);
  icon->freezeAnim();
  createLine(prize.text, 86, 30);
  setRotation(TILT);
  popUp();
}

void PrizeComponent::createLine(const std::string& text, double y, double fontSize, std::uint32_t colour) {
  createText(text, -BOARD_WIDTH / 2, y,
             {.fontSize = fontSize,
              .maxWidth = BOARD_WIDTH,
              .fontName = common::FontConsts::CFF_MIKADO_BOLD,
              .fontColor = colour,
              .alignment = common::QMAlignment::ALIGN_CENTRE_HORIZONTAL});
}

void PrizeComponent::popUp() {
  setScale(FIRST_SCALE);
  enableTween(SECONDS_TO_POP_UP);
  tween()->setEasing(stage::easing::backOut);
  tweenParams({{"scaleX", 1}, {"scaleY", 1}});
}

}  // namespace prizewheel
