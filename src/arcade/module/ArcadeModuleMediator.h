#pragma once

#include "arcade/module/ArcadeModule.h"
#include "common/frame/QMModuleMediator.h"

namespace arcade {

// Base of the mediator of an arcade game's module: opens its screens, takes the answers to the questions
// about money, and is the one place where the student's records come in and are saved.
class ArcadeModuleMediator : public common::QMModuleMediator {
 public:
  // The game's own screens go before those of all games.
  ArcadeModuleMediator(std::string mediatorName, const stage::Ref<ArcadeModule>& module,
                       const std::vector<Screen>& gameScreens);

 protected:
  ArcadeModule* module() const { return lobby<ArcadeModule>(); }

  std::vector<Screen> screens() const override { return screens_; }
  // Each play is counted as it starts.
  void onRegisterCurViewMediator() override;
  virtual void onRegisterMenuUIMediator();
  virtual void onRegisterUIMediator();
  // Where students go who don't pay after all.
  virtual void chooseAgain() { module()->createMainMenuView(); }

  // A game passes on what it doesn't know.
  void handlePopupYesClick(const std::string& popupText) override;
  void handlePopupNoClick(const std::string& popupText) override;

 private:
  void openScreensWhenAsked();
  void leaveScoresToOutbox();
  void onRegisterHudMediator();
  // None for a key that is not this game's.
  ArcadeUserDataVOShell* record(const std::string& key) const;

  std::vector<Screen> screens_;
};

}  // namespace arcade
