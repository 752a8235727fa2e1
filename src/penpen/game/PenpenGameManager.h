#pragma once

#include <optional>

#include "arcade/game/QMGameManager.h"
#include "penpen/flight/PenpenFlight.h"
#include "penpen/game/PenpenBackgroundManager.h"
#include "penpen/game/PenpenEntity.h"
#include "penpen/game/PenpenPobManager.h"

namespace penpen {

// The rules of one play: sixteen levels, and a score of what was gathered in those that were completed. Who
// falls loses a life and begins the level anew. Gathered things are counted in PenpenUserDataVO.
class PenpenGameManager : public arcade::QMGameManager {
 public:
  // A round begins.
  static constexpr const char* RESET_CAMERA = "Penpen.ResetCamera";
  static constexpr const char* RAN_OUT_OF_LIVES = "Penpen.RanOutOfLives";  // {existingPoints}
  static constexpr const char* LEVEL_COMPLETE =
      "Penpen.LevelComplete";  // {existingPoints, levelNum, totalLevels}
  // After that, when it was the last level.
  static constexpr const char* SAVE_GAME_COMPLETE_ACCOMPLISHMENTS =
      "Penpen.SaveGameCompleteAccomplishments";  // {existingPoints}
  // The player has gone on from the last level.
  static constexpr const char* GAME_COMPLETE = "Penpen.GameComplete";

  using QMGameManager::QMGameManager;

  // For the next frame.
  void setNeedsToApplyThrust(bool needsToApplyThrust) { needsToApplyThrust_ = needsToApplyThrust; }
  // Whether the camera flies along, and how far in the next frame.
  bool needsToMoveCamera() const { return !round_.isOver; }
  double xVeloc() const { return round_.flight.xVeloc(); }
  // Once a level is completed.
  void startNextLevel();

  void enable() override;

  int levelNum() const { return levelNum_; }
  int remainingLives() const { return remainingLives_; }
  const PenpenFlight& flight() const { return round_.flight; }

  // What the penguin touches.
  void pickedUpPoints(int points);
  void pickedUpFuel();
  void pickedUpLife();
  void pickedUpSlowmo();
  void collidedWithObstacle();
  void madeItToEndOfLevel();

 protected:
  void setupGame() override;
  void update(double dt) override;

 private:
  // What begins anew with every round.
  struct Round {
    PenpenFlight flight;
    int pickupsBonus = 0;
    double backgroundKillX = PenpenGameRules::ORIG_BG_KILL_X;
    bool flameIsOn = false;
    bool hasCollidedWithObstacle = false;
    int slowmoCounter = 0;
    bool hasStartedExitingSlowmo = false;
    bool isOver = false;
  };

  void setupRound();
  void setupWorld();
  const char* worldName() const;

  void updateSlowmo();
  void updateJetpack();
  void movePenpen();
  void setFlame(bool on);
  void endSlowmo();
  void clearSlowmoFilter();

  void stopRound();
  void loseRound();

  void setPickupsBonus(int points);
  void setRemainingLives(int lives);
  void tellFuel();

  std::optional<PenpenBackgroundManager> background_;
  stage::Ref<PenpenPobManager> pobs_;
  stage::Ref<arcade::QMGameLayer> penpenLayer_;
  stage::Ref<PenpenEntity> penpen_;
  // In front of all, from the first slow motion on.
  stage::Ref<arcade::QMGameLayer> slowmoFilterLayer_;

  Round round_;
  bool needsToApplyThrust_ = false;
  int levelNum_ = 1;
  int remainingLives_ = 0;
  int existingPoints_ = 0;
  // Of the round before; none before the first.
  int lastLevelNum_ = 0;
  std::string_view lastWorldName_;
};

}  // namespace penpen
