#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace turtleknock {

// Base of the two menus on the screen where a level is chosen. The screen's ripper holds their pictures.
class TKSelectMenu : public common::QMComponent {
 protected:
  // Stars out of all that can be earned, with a star in front.
  struct Stars {
    int earned = 0;
    int available = 0;
  };
  void createTotal(Stars stars, const char* starSprite, stage::Point place, double maxWidth, double fontSize,
                   const char* alignment);
};

class TKWorldSelectMenu : public TKSelectMenu {
 public:
  static constexpr const char* WORLD_SELECTED = "TKWorldMenuComponent.worldSelected";  // its number
  static constexpr const char* SHOW_LOCKED_WORLD_POPUP = "TKWorldMenuComponent.showLockedWorldPopup";

  explicit TKWorldSelectMenu(common::SpriteRipper* spriteRipper);
};

class TKLevelSelectMenu : public TKSelectMenu {
 public:
  static constexpr const char* LEVEL_SELECTED = "TKLevelMenuComponent.levelSelected";  // its number
  static constexpr const char* SHOW_LOCKED_LEVEL_POPUP = "TKLevelMenuComponent.showLockedLevelPopup";

  TKLevelSelectMenu(common::SpriteRipper* spriteRipper, int worldNum);
};

// The tile of one level: its number and stars, or a padlock.
class TKLevelSelectComponent : public common::AnimatedSpriteComponent {
 public:
  // Once the sprite is set up.
  void showLevel(int levelNum, int stars, bool isLocked);

  void enableMe() override;
  void disableMe() override;

 private:
  void onClick();

  int levelNum_ = 0;
};

}  // namespace turtleknock
