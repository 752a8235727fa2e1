/*
 * Builds the left end of the toolbar: its background, the back button and the user's short name. A
 * click on the button leaves as an event.
 */
#include "app1/launcher/view/components/toolbars/ToolbarLeftComponent.h"

#include "app1/launcher/view/components/toolbars/ToolbarMainView.h"
#include "common/buttons/ButtonComponent.h"
#include "common/core/views/SecondTap.h"
#include "common/specialmodel/UserVO.h"

namespace launcher {

namespace {

constexpr const char* BACK_BUTTON = "ToolbarMainView.BackButtonName";
constexpr double BACK_BUTTON_X = 6;
constexpr double GAP = 3;
constexpr double BAR_HEIGHT = 47;

}  // namespace

void ToolbarLeftComponent::setupMe(common::SpriteRipper* spriteRipper) {
  isAnimated = true;
  createStaticSprite(spriteRipper, "ToolbarMainView.ToolbarLeft", art("ToolbarMainView.ToolbarLeft"), 0, 0,
                     false);
  const auto back = createButton(spriteRipper, BACK_BUTTON, art(BACK_BUTTON), BACK_BUTTON_X, 0, false);
  back->addEventListener(common::ButtonComponent::CLICK, this, [this] {
    // Comes before the event, whose handling may take the toolbar off the stage.
    common::SecondTap::ignore(stage());
    sendEvent(ToolbarMainView::EVENT_BACK_BUTTON_PRESSED);
  });

  const auto name = stage::make<common::FteTextComponent>();
  name->createTextFromString(
      common::UserVO::getInstance().shortName(),
      {.fontSize = 20, .fontName = common::FontConsts::CFF_KINGPIN, .fontColor = 0xFFFFFF});
  // The name follows the button and is centred in the height of the bar. At a scale of 2 the gap
  // is 6 and the bar 94 high, so a name 30 high stands at y = 32.
  name->setPlace(back->x() + back->skinWidth() + GAP * scaleAmount(),
                 (BAR_HEIGHT * scaleAmount() - name->height()) / 2);
  addComponent(name);
}

}  // namespace launcher
