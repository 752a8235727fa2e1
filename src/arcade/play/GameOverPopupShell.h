#pragma once

#include "common/tools/consts/ColourConsts.h"
#include "common/widgets/popups/PopupShell.h"
#include "common/widgets/text/FteTextComponent.h"

namespace arcade {

// Base of the popup at the end of a play: the score beside the student's best, and the ways on. A game gives
// the numbers, or its own texts and buttons.
class GameOverPopupShell : public common::PopupShell {
 public:
  static constexpr const char* MENU_BTN_CLICK = "GameOverPopupShell.MenuBtnClick";
  static constexpr const char* REPLAY_BTN_CLICK = "GameOverPopupShell.ReplayBtnClick";

 protected:
  static constexpr const char* MENU_BTN = "MenuButton";
  static constexpr const char* REPLAY_BTN = "ReplayButton";

  static constexpr double BTN_Y = 465;
  // The places of two buttons, and of three.
  static constexpr double BTN_1_OF_2_X = 243;
  static constexpr double BTN_2_OF_2_X = 478;
  static constexpr double BTN_1_OF_3_X = 113;
  static constexpr double BTN_2_OF_3_X = 350;
  static constexpr double BTN_3_OF_3_X = 585;

  void buildStage() override;
  void createBacking(stage::LibraryClass* backingAssetClass) override;
  virtual void createButtons();
  virtual void createText();

  virtual double myScore() const { return 0; }
  virtual double personalBest() const { return 0; }
  virtual std::string formattedMyScore() const;
  virtual std::string formattedPersonalBest() const;

  void createMenuBtn(double x = BTN_1_OF_2_X);
  void createReplayBtn(double x = BTN_2_OF_2_X);
  stage::Ref<common::FteTextComponent> createHeader(const std::string& text = "Game Over");
  stage::Ref<common::FteTextComponent> createMyScore();
  // In the middle of the backing, so far from its top.
  stage::Ref<common::FteTextComponent> createTextComponent(
      const std::string& text, double fontSize, std::uint32_t colour = common::ColourConsts::ARCADE_UI_GREY,
      double y = 0);

  void onButtonClick(stage::Event& event) override;
  // Subclasses take their own buttons, by name, and pass on the others.
  virtual void onButtonClick(const std::string& buttonName);
};

}  // namespace arcade
