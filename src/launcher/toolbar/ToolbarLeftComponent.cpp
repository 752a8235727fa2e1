#include "launcher/toolbar/ToolbarLeftComponent.h"

#include "common/records/UserVO.h"
#include "common/widgets/SecondTap.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "launcher/toolbar/ToolbarMainView.h"

namespace launcher {

namespace {

constexpr const char* BACK_BUTTON = "ToolbarMainView.BackButtonName";
constexpr double BACK_BUTTON_X = 6;
constexpr double GAP = 3;
constexpr double BAR_HEIGHT = 47;

}  // namespace

void ToolbarLeftComponent::setupMe(common::SpriteRipper* spriteRipper) {
  isAnimated = true;
  drawFrom(spriteRipper);
  createStaticSprite("ToolbarMainView.ToolbarLeft", art("ToolbarMainView.ToolbarLeft"));
  const auto back = createButton(BACK_BUTTON, art(BACK_BUTTON), BACK_BUTTON_X);
  back->addEventListener(common::ButtonComponent::CLICK, this, [this] {
    common::SecondTap::ignore(stage());
    sendEvent(ToolbarMainView::EVENT_BACK_BUTTON_PRESSED);
  });

  const auto name =
      createText(common::UserVO::getInstance().shortName(), 0, 0,
                 {.fontSize = 20, .fontName = common::FontConsts::CFF_KINGPIN, .fontColor = 0xFFFFFF});
  name->setPlace(back->x() + back->skinWidth() + GAP * scaleAmount(),
                 (BAR_HEIGHT * scaleAmount() - name->height()) / 2);
}

}  // namespace launcher
