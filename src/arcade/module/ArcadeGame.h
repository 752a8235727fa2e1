#pragma once

#include <span>

#include "arcade/records/ArcadeUserDataVOShell.h"
#include "arcade/records/SecretCodeConsts.h"
#include "common/widgets/QMView.h"

namespace arcade {

class ArcadeMenuShell;

// What one arcade game is made of. The table stands beside its module, and outlives it.
struct ArcadeGame {
  struct Menu {
    stage::Ref<ArcadeMenuShell> (*make)() = nullptr;
    // In place of the one behind all menus.
    const char* background = nullptr;
  };
  template <class View>
  static constexpr Menu menu(const char* background = nullptr) {
    return {[]() -> stage::Ref<ArcadeMenuShell> { return stage::make<View>(); }, background};
  }
  using Maker = stage::Ref<common::QMView> (*)();
  template <class View>
  static stage::Ref<common::QMView> view() {
    return stage::make<View>();
  }
  template <class Record>
  static ArcadeUserDataVOShell& record() {
    return Record::getInstance();
  }
  struct Image {
    // Its name on the screen
    const char* title = nullptr;
    const char* libraryClass = nullptr;
    double x = 0;
    double y = 0;
  };

  const char* lobbyName;
  // The server's names for the game.
  int id;
  const char* name;
  int costPerPlay;
  // What it keeps of the student.
  ArcadeUserDataVOShell& (*userData)();
  // Behind every score, as "m".
  const char* scoreUnit = "";
  const SecretCodeConsts::List* secretCodes = nullptr;
  // Chooses the groups of the codes.
  void (*initSecretCodeVO)() = nullptr;

  const char* menuBackground = nullptr;
  Image mainMenuImage = {};
  // A clip with one picture a page, and what stands under each.
  const char* instructionsPanel = nullptr;
  std::span<const char* const> instructionsTexts = {};

  // One that a game doesn't have reports an error when it is asked for.
  Menu mainMenu = {};
  Menu highScore = {};
  Menu instructions = {};
  Menu secretCode = {};
  Menu levelSelect = {};

  // The screen on which it is played, the bar over it, if it has one of its own, and the values beside.
  Maker play = nullptr;
  Maker bar = nullptr;
  Maker hud = nullptr;
};

}  // namespace arcade
