#pragma once

#include "arcade/module/ArcadeModule.h"
#include "common/frame/QMModuleMediator.h"

namespace arcade {

// Base of the mediator of an arcade game's module: opens its screens, takes the answers to the questions
// about money, and is the one place where the student's records come in and are saved.
class ArcadeModuleMediator : public common::QMModuleMediator {
 public:
  ArcadeModuleMediator(std::string mediatorName, const stage::Ref<ArcadeModule>& module);

 protected:
  ArcadeModule* module() const { return lobby<ArcadeModule>(); }

  // A game puts its own rows before these.
  std::vector<Screen> screens() const override;
  virtual void onRegisterMenuUIMediator();
  virtual void onRegisterUIMediator();

  // A game passes on what it doesn't know.
  void handlePopupYesClick(const std::string& popupText) override;
  void handlePopupNoClick(const std::string& popupText) override;

 private:
  void openScreensWhenAsked();
  void onRegisterHudMediator();
  // None for a key that is not this game's.
  ArcadeUserDataVOShell* record(const std::string& key) const;
};

}  // namespace arcade
