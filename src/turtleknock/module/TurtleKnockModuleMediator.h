#pragma once

#include "arcade/module/ArcadeModuleMediator.h"
#include "turtleknock/module/TurtleKnockModule.h"

namespace turtleknock {

// Leads from screen to screen. Each start of a level costs an attempt; they are bought ten at a time.
class TurtleKnockModuleMediator : public arcade::ArcadeModuleMediator {
 public:
  static constexpr const char* NAME = "TurtleKnockModuleMediator";

  explicit TurtleKnockModuleMediator(const stage::Ref<TurtleKnockModule>& module);

 protected:
  void onRegisterUIMediator() override;
  void chooseAgain() override;

 private:
  void deductATokenThenStartLevel();
};

}  // namespace turtleknock
