#pragma once

#include "arcade/module/ArcadeModule.h"

namespace turtleknock {

// The turtle game: a cannon on a boat, and turtles that long for the water. A web page may have it test one
// level.
class TurtleKnockModule : public arcade::ArcadeModule {
 public:
  static constexpr const char* NAME = "TurtleKnockModule";
  static constexpr const char* REPLAY_BTN_CLICK = "TurtleKnockModule.replayBtnClick";
  static constexpr const char* NEXT_LEVEL_BTN_CLICK = "TurtleKnockModule.nextLevelBtnClick";

  TurtleKnockModule();

  void startupDataProcessComplete() override;

  // None while a level is tested, so that nothing is saved.
  arcade::ArcadeUserDataVOShell* userData() const override;

  // The results are {points}.
  void showEndOfRoundPopup(const stage::Value& resultsObj, bool userPassedRound);

 protected:
  void setupFacade() override;
  void readStartData(const stage::Value& pageParameters) override;
  void createMenuUI() override;
};

}  // namespace turtleknock
