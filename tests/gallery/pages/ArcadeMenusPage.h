/*
 * Shows four menu screens and the end popup side by side as small pictures of a full screen. Each
 * gets the next free frame, a scaled container, and keeps its usual coordinates inside. A menu
 * screen shares its frame with a bar, which is told the button to lock. The high score is put into
 * the gallery's own record before the first screen is made.
 */
#pragma once

#include "arcade/play/GameOverPopupShell.h"
#include "arcade/screens/HighScoreShell.h"
#include "arcade/screens/InstructionsShell.h"
#include "arcade/screens/MainMenuShell.h"
#include "arcade/screens/MenuUIShell.h"
#include "arcade/screens/SecretCodeShell.h"
#include "common/records/FlashVarsVO.h"
#include "common/tools/Singleton.h"
#include "gallery/Page.h"

namespace gallery {

// The menu screens that all arcade games share, and the popup at the end of a play.
class ArcadeMenusPage : public Page {
 protected:
  void created() override {
    Record::getInstance().setAllTimeHighScore(870);
    show(stage::make<arcade::MainMenuShell>(), "");
    show(stage::make<arcade::InstructionsShell>(), arcade::MenuUIShell::INSTRUCTIONS_BTN);
    const auto scores = stage::make<arcade::HighScoreShell>();
    show(scores, arcade::MenuUIShell::HIGH_SCORE_BTN);
    // Comes after show, as that is where the screen is set up.
    scores->showLeaderboard(
        {{12840, "7", "Mia", ""}, {9310, "9", "A name that is much too long", ""}, {870, "3", "Tom", ""}});
    show(stage::make<arcade::SecretCodeShell>(), arcade::MenuUIShell::SECRET_CODE_BTN);
    const auto popup = stage::make<Popup>();
    popup->setFlashVarsVO(common::FlashVarsVO::getInstance());
    popup->setupMe();
    frame()->addChild(popup);
  }

 private:
  // 1280 x 768 becomes about 420 x 252, which fits the grid steps of 426 and 262.
  static constexpr double SCALE = 0.328;

  class Record : public arcade::ArcadeUserDataVOShell, public common::Singleton<Record> {
   public:
    explicit Record(Token) {}
    std::string key() const override { return "gallery"; }
  };
  static constexpr const char* TEXTS[] = {
      "The aim of the game is to rescue all of the turtles by knocking them back into the water."};
  static constexpr arcade::ArcadeGame GAME{.lobbyName = "",
                                           .id = 1,
                                           .name = "",
                                           .costPerPlay = 0,
                                           .userData = arcade::ArcadeGame::record<Record>,
                                           .instructionsPanel = "InstructionsPanelAIR",
                                           .instructionsTexts = TEXTS};
  // Reports a fixed score, as no game is played here.
  class Popup : public arcade::GameOverPopupShell {
    double myScore() const override { return 12840; }
  };

  stage::Ref<stage::Container> frame() {
    const auto holder = stage::make<stage::Container>();
    holder->graphics().fillRectangle({0, 0, 1280, 768}, 0x8FC7DE);
    holder->setScale(SCALE);
    // Three frames to a row, with whole-number division for the row: the fifth, at count_ 4,
    // stands at 430, 272.
    holder->setPlace(4 + count_ % 3 * 426, 10 + count_ / 3 * 262);
    ++count_;
    addChild(holder);
    return holder;
  }
  void show(const stage::Ref<arcade::ArcadeMenuShell>& screen, const char* locked) {
    // Only a screen shown with an empty name, here the main menu, gets the name of a background.
    // The pointer must not be null, since its first character is read.
    screen->setGame(GAME, *locked ? nullptr : "UiBgSheepBounce");
    const auto holder = frame();
    const auto bar = stage::make<arcade::MenuUIShell>();
    for (const auto& view : std::vector<stage::Ref<arcade::ArcadeShell>>{screen, bar}) {
      view->setFlashVarsVO(common::FlashVarsVO::getInstance());
      holder->addChild(view);
      view->setup();
    }
    bar->lockBtn(locked);
  }

  int count_ = 0;
};

}  // namespace gallery
