#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace customspelling {

// Beside the Word Monster: tells what it is good for. It slides up from below the screen, and down again when
// the pointer has left it.
class CSWordMonsterPanelComponent : public common::StaticSpriteComponent {
 public:
  // Lowered and hidden. The place is that of the raised panel, in stage pixels.
  void setupCSWordMonsterPanelComponent(common::SpriteRipper* spriteRipper, std::string_view frameName,
                                        const stage::Point& raised);
  void slideUp();
  void slideDown();

  void enableMe() override;
  void disableMe() override;

 private:
  void slideTo(double y, double seconds, stage::Easing easing);

  double raisedY_ = 0;
  double loweredY_ = 0;
};

}  // namespace customspelling
