#pragma once

#include "arcade/play/GameOverPopupShell.h"
#include "arcade/screens/HighScoreShell.h"
#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/MenuUIShell.h"
#include "arcade/screens/SecretCodeShell.h"
#include "common/records/FlashVarsVO.h"
#include "gallery/Page.h"

namespace gallery {

// The menu screens that all arcade games share, and the popup at the end of a play.
class ArcadeMenusPage : public Page {
 protected:
  void created() override {
    show(stage::make<MainMenu>(), "");
    show(stage::make<Instructions>(), arcade::MenuUIShell::INSTRUCTIONS_BTN);
    const auto scores = stage::make<HighScores>();
    show(scores, arcade::MenuUIShell::HIGH_SCORE_BTN);
    scores->showLeaderboard(
        {{12840, "7", "Mia", ""}, {9310, "9", "A name that is much too long", ""}, {870, "3", "Tom", ""}});
    show(stage::make<arcade::SecretCodeShell>(arcade::SecretCodeConsts::PENPEN_CODES_AR),
         arcade::MenuUIShell::SECRET_CODE_BTN);
    const auto popup = stage::make<Popup>();
    popup->setFlashVarsVO(common::FlashVarsVO::getInstance());
    popup->setupMe();
    frame()->addChild(popup);
  }

 private:
  static constexpr double SCALE = 0.328;

  class MainMenu : public arcade::MainMenuShell {
    void buildStage() override {
      createBackground(art("UiBgSheepBounce"));
      MainMenuShell::buildStage();
    }
  };
  class Instructions : public arcade::InstructionsShell {
    void createComponents() override {
      static constexpr const char* TEXTS[] = {
          "The aim of the game is to rescue all of the turtles by knocking them back into the water."};
      createInstructionPanel(art("InstructionsPanelAIR"), TEXTS);
    }
  };
  class HighScores : public arcade::HighScoreShell {
    void populateAllTimeHighScore() override { allTimeHighScoreTextComponent->setText("My High Score: 870"); }
  };
  class Popup : public arcade::GameOverPopupShell {
    double myScore() const override { return 12840; }
  };

  stage::Ref<stage::Container> frame() {
    const auto holder = stage::make<stage::Container>();
    holder->graphics().fillRectangle({0, 0, 1280, 768}, 0x8FC7DE);
    holder->setScale(SCALE);
    holder->setPlace(4 + count_ % 3 * 426, 10 + count_ / 3 * 262);
    ++count_;
    addChild(holder);
    return holder;
  }
  void show(const stage::Ref<arcade::ArcadeShell>& screen, const char* locked) {
    const auto holder = frame();
    const auto bar = stage::make<arcade::MenuUIShell>();
    for (const stage::Ref<arcade::ArcadeShell>& view : {screen, {bar}}) {
      view->setFlashVarsVO(common::FlashVarsVO::getInstance());
      holder->addChild(view);
      view->setup();
    }
    bar->lockBtn(locked);
  }

  int count_ = 0;
};

}  // namespace gallery
