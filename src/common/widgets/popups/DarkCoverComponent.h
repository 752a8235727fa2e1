#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace common {

// The dark see-through cover beneath a popup. It catches all taps and tells of them.
class DarkCoverComponent : public StaticSpriteComponent {
 public:
  static constexpr const char* SHAKE_THE_POPUP = "DarkCoverComponent.ShakeThePopup";
  static constexpr const char* DARK_COVER = "DarkCoverComponent.darkCoverAssetFrameName";

  DarkCoverComponent() { setVisible(false); }

  // The picture must be in the ripper. The place is in design units.
  void setupDarkCoverComponent(SpriteRipper* spriteRipper, std::string_view frameName = DARK_COVER,
                               double x = -128, double y = 0, bool nudgeIsRequired = true);
  void showMe();
  void hideMe();

  void enableMe() override;
  void disableMe() override;

 private:
  void onTap() { sendEvent(SHAKE_THE_POPUP); }
};

}  // namespace common
