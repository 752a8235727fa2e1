/*
 * Runs a crate game with its bar and its HUD as three views stacked on one page. They are made
 * with the page but set up only once it is on the stage. From then on the page passes the HUD
 * events of the game's manager to the HUD, while the drops at the start go to the manager as
 * events of the user interface.
 */
#pragma once

#include "arcade/CrateGame.h"
#include "arcade/play/UIJoystickComponent.h"
#include "arcade/play/UIShell.h"
#include "common/records/FlashVarsVO.h"
#include "gallery/Page.h"

namespace gallery {

// A small arcade game with its bar and its HUD. A tap drops a crate.
class ArcadeGamePage : public Page {
 public:
  ArcadeGamePage() { graphics().fillRectangle({0, 0, WIDTH, 768}, 0x9AD7EE); }

 protected:
  void created() override { addEventListener(stage::Event::ADDED_TO_STAGE, this, &ArcadeGamePage::start); }

 private:
  class Bar : public arcade::UIShell {
    void buildStage() override {
      UIShell::buildStage();
      const auto joystick = stage::make<arcade::UIJoystickComponent>();
      joystick->setupJoystick(spriteRipper, art("JoystickRing"), art("JoystickKnob"));
      joystick->setPlace(20, 520);
      addComponent(joystick);
    }
  };

  void start() {
    // Each view has its variables and its place on the page before any setup runs; the HUD is
    // added last and so lies on top.
    for (const stage::Ref<common::QMView>& view : {stage::Ref<common::QMView>(game_), {bar_}, {hud_}}) {
      view->setFlashVarsVO(common::FlashVarsVO::getInstance());
      addChild(view);
    }
    game_->setup();
    bar_->setup();
    hud_->setup();
    // Listens before the calls below, so that no HUD update they cause is missed.
    game_->gameManager()->addEventListener(
        arcade::QMGameManager::UPDATE_HUD,
        {this, [this](stage::Event& event) {
           hud_->update(dynamic_cast<common::CustomEvent&>(event).eventBody());
         }});
    game_->handleHUDMediatorRegistered();
    for (const double x : {560, 700, 640})
      game_->gameManager()->receiveUIEvent(stage::Record{{"key", "drop"}, {"body", x}});
  }

  stage::Ref<arcade::CrateGameView> game_ = stage::make<arcade::CrateGameView>();
  stage::Ref<arcade::UIShell> bar_ = stage::make<Bar>();
  stage::Ref<arcade::HUDShell> hud_ = stage::make<arcade::CrateHUDView>();
};

}  // namespace gallery
