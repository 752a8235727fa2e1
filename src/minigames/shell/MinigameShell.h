#pragma once

#include "common/tools/objects/ExerciseSound.h"
#include "common/tools/objects/TouchObject.h"
#include "common/widgets/PopupSlot.h"
#include "common/widgets/QMView.h"
#include "common/widgets/pictures/ExerciseAsset.h"
#include "minigames/shell/GameCountdownComp.h"
#include "minigames/shell/MiniGameToolbarComponent.h"
#include "stage/input/PointerEvent.h"
#include "stage/input/TouchEvent.h"

namespace minigames {

// What one minigame is made of.
struct Minigame {
  const char* accomplishmentName;
  const char* assetBuilderName;
  // Where the library keeps the game's own "Instructions" and "Achievement".
  const char* package;
  std::span<const common::ExerciseAsset> assets;
  std::span<const common::ExerciseSound> sounds;
  // The scores from which a student has reached levels 1, 2 and 3.
  std::array<int, 3> thresholds;
};

// Base of the screens of all minigames: instructions, countdown, play, result. A game gives its tables to the
// constructor, adds its world in buildGame(), moves it on in gameLoop() and calls gameOver(). It hears the
// arrow keys on a computer, and the fingers on a tablet.
class MinigameShell : public common::QMView {
 public:
  static constexpr const char* EXIT_MINIGAME = "MinigameShell.exitMinigame";
  static constexpr const char* HOT_SPOTS_NAME_LEFT = "hotSpotsLeft";
  static constexpr const char* HOT_SPOTS_NAME_RIGHT = "hotSpotsRight";
  static constexpr double MAX_SPEED = 1.3;
  static constexpr double ACCEL = 0.1;

  void precacheSoundEffects() override;
  void setupAssetBuilder() override;
  // Nothing before the countdown is over.
  void enable() override;
  void reactivate() override;
  void clearViewData() override;

  // From the countdown to the end.
  bool isPlaying() const { return (countdown_ || gameStarted_) && !isGameOver_; }

  // The number of thresholds that it reaches.
  int getLevelFromScore(int score) const;

 protected:
  explicit MinigameShell(const Minigame& minigame) : minigame_(minigame) {}

  // The base makes the layers, the toolbar and the pictures.
  virtual void buildGame();
  // Every frame, after all components have moved.
  virtual void gameLoop();
  // Shows the result and tells the server; only the first call counts.
  virtual void gameOver();
  bool isGameOver() const { return isGameOver_; }

  // The layer of the game's world.
  Ground ground() override;
  void createBackground(stage::LibraryClass* backgroundAssetClass) override;
  // Makes a component part of the game, on that layer.
  void addTo(stage::Container* layer, common::QMComponent* component);
  stage::Container* gameStage() const { return gameStage_; }

  void addToScore(int amount) { toolbar_->setScore(toolbar_->score() + amount); }
  int secondsElapsed() const { return toolbar_->time().getNumOfSecondsElapsed(); }

  // One frame of steering.
  void handleKeyboardInput();
  // From MAX_SPEED, to the left, to -MAX_SPEED, to the right.
  double xAccel() const { return steering_ * ACCEL; }

  // What hears the fingers on a tablet; a game that wants to know where they tap hears them itself.
  virtual void createMultiTouchInputController();
  void onStageTouch(stage::TouchEvent& event);
  void onStageClick(stage::PointerEvent& event);
  void onStageTouchRelease(stage::TouchEvent& event);
  // Whether a finger is on its box.
  bool checkForTouch(const DisplayObject& component) const;
  // Where the fingers are; they are forgotten, so that a tap counts once however long it is held.
  std::vector<stage::Point> takeTouchPoints();
  void hideHotSpots() { uiStage_->setVisible(false); }

  int currentLives = 0;

 private:
  void onStoreClassDefsSuccessful() override;
  void viewEnterFrameLoop(stage::Event& event) override;
  void createHotSpots();
  void createToolbar();
  void showInstructions();
  void startGame();
  void onCountdownComplete();
  void showResultsPanel();
  void sendAccomplishment();

  void addTouch(int id, stage::Point point);
  bool isDown(int keyCode, std::string_view side) const;
  void steer(bool isDown, int direction);

  const Minigame& minigame_;
  stage::Ref<stage::Container> gameStage_;
  stage::Ref<stage::Container> uiStage_;
  stage::Ref<MiniGameToolbarComponent> toolbar_;
  stage::Ref<GameCountdownComp> countdown_;
  common::PopupSlot popup_;
  std::vector<common::TouchObject> touches_;
  // In steps of ACCEL.
  int steering_ = 0;
  bool gameStarted_ = false;
  bool isGameOver_ = false;
};

}  // namespace minigames
