#pragma once

#include "common/frame/QMModule.h"

namespace minigames {

// One short game that a student has won on the prize wheel. It is played once.
class MinigameModule : public common::QMModule {
 public:
  static constexpr const char* NAME = "MinigameModule";

  MinigameModule() : QMModule(NAME) {}

  void startupDataProcessComplete() override;
  // Opens the game that the module's record names, or any one of them.
  void createMinigameView();
  bool isPlaying() const override;

 protected:
  void setupFacade() override;
  void readStartData(const stage::Value& pageParameters) override;
};

}  // namespace minigames
