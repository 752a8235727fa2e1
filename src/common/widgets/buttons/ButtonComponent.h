#pragma once

#include "common/widgets/buttons/SpriteButton.h"
#include "common/widgets/text/FteTextComponent.h"

namespace common {

// The button of every screen, popup, toolbar and list. Screens make most of them by createButton().
class ButtonComponent : public SpriteButton {
 public:
  // Sent for a click while locked.
  static constexpr const char* CLICK_LOCKED = "ButtonComponent.ClickLocked";

  void setupButtonComponent(SpriteRipper* spriteRipper, std::string_view seqNameBase,
                            const std::optional<stage::Point>& point = {}, std::string_view name = {});
  void enableStateLooping(bool rollOverLoop = false, bool mouseDownLoop = false, bool lockedLoop = false,
                          bool deactiveLoop = false);

  // Writes on the button: at the point, in design units from the picture's corner, or in the middle of the
  // picture that is shown now.
  void setText(const std::string& btnLabelStr, const TextSettings& settings = {},
               const std::optional<stage::Point>& point = {});
  // Empty without a label.
  std::string bitmapTextStr() const { return bitmapText_ ? bitmapText_->text() : std::string(); }

  // Whatever the owner hangs on the button.
  stage::Value data;
  // For a button whose second click would take the first one back, or hit what has moved into its place.
  bool doubleClickIsOne = false;

  void lockMe() override;
  void gotoDefaultFrame() override { SpriteButton::gotoDefaultFrame(); }
  void clearComponentData() override;

 protected:
  // The click goes no further than the button.
  void onBtnClick(stage::Event& event) override;

 private:
  stage::Ref<FteTextComponent> bitmapText_;
};

}  // namespace common
