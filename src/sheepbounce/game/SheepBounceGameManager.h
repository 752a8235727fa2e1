#pragma once

#include "arcade/game/QMGameManager.h"
#include "sheepbounce/characters/PlayerEntity.h"
#include "sheepbounce/items/InteractableItem.h"
#include "sheepbounce/items/Items.h"

namespace sheepbounce {

// The rules of the sheep game: the student keeps a character in the air with a thin bar at the pointer, and
// each bounce counts. When the last character in the air lands, the count begins anew; the best one is the
// result. After the time is up the game goes on until all have landed.
class SheepBounceGameManager : public arcade::QMGameManager {
 public:
  static constexpr const char* GAME_COMPLETE = "GAME_COMPLETE";  // {highScore}

  // For the HUD
  static constexpr const char* ALL_TIME_HIGH_SCORE = "ALL_TIME_HIGH_SCORE";
  static constexpr const char* CURRENT_HIGH_SCORE = "CURRENT_HIGH_SCORE";
  static constexpr const char* CURRENT_SCORE = "CURRENT_SCORE";
  static constexpr const char* TIME = "TIME";

  static constexpr int GAME_LENGTH = 90;         // seconds
  static constexpr int OVERTIME_AMOUNT = 300;    // frames
  static constexpr int MIN_TIMER_DURATION = 30;  // frames between two items
  static constexpr int MAX_TIMER_DURATION = 90;
  static constexpr int BOUNCE_SCORE = 1;
  static constexpr double BOUNCE_PADS_INDENT = 21;

  explicit SheepBounceGameManager(const stage::Ref<arcade::QMGameRipper>& gameRipper);

  // The bar follows the pointer.
  void updateUserBit(double x, double y);
  // A tap anywhere on a character reaches it.
  void tapWithUserBit(double x, double y);
  // Takes the bar away until the pointer moves again.
  void onMouseUp();

  int currentHighScore() const { return currentHighScore_; }
  // Whether a character was still in the air when the overtime was over.
  bool overtimeCompleted = false;

  // The starting one first.
  const std::vector<stage::Ref<PlayerEntity>>& characters() const { return characters_; }
  // What hangs in the air.
  std::vector<stage::Ref<InteractableItem>> items() const;

 protected:
  void setupGame() override;
  void update(double dt) override;

 private:
  using Contact = stage::Contact;

  void createLayers();
  void createBounds();
  stage::Ref<stage::Body> createBound(const stage::Rectangle& area);
  void createSidePads();
  void createSidePad(const char* id, double x, double rotation);
  void createUserBit();
  void listenToContacts();
  stage::Ref<PlayerEntity> createCharacter(double x, double y);

  void updateTime();
  void loseUserBit();
  void startItemCycle();
  void updateItems();
  void generateRandomItem();
  void addItem(const stage::Ref<InteractableItem>& item, stage::Tag tag, double left, double right);

  void onBounce(const Contact& contact);
  void onLanding(const Contact& contact);
  void onSidePad(const Contact& contact);
  void onBouncer(const Contact& contact);
  void onStar(const Contact& contact);
  void onMultiSheep(const Contact& contact);

  void keepOffSidePads(PlayerEntity& character) const;
  void addScore(int points);
  void resetScore();
  void gameFinished();

  const SheepBounceCharacter& playerCharacter_ = SheepBounceCharacter::chosen();
  std::vector<stage::Ref<PlayerEntity>> characters_;

  int currentScore_ = 0;
  int currentHighScore_ = 0;
  int allTimeHighScore_;

  int remainingTime_ = GAME_LENGTH;
  int gameTimer_ = 0;
  int overtimeCounter_ = 0;
  int randomItemTimer_ = 0;
  int randomItemTimeMarker_ = 0;

  bool timerFinished_ = false;
  bool allPlayersOnGround_ = true;
  bool firstCharacterFloorHit_ = true;

  stage::Ref<stage::Body> userInput_;
  stage::Ref<arcade::QMGameLayer> bgLayer_;
  stage::Ref<arcade::QMGameLayer> staticEntitiesLayer_;
  stage::Ref<arcade::QMGameLayer> midLayer_;
  stage::Ref<arcade::QMGameLayer> gameLayer_;

  stage::Tag user_;
  stage::Tag bumper_;
  stage::Tag character_;
  stage::Tag star_;
  stage::Tag multiCharacter_;
  stage::Tag floor_;
  stage::Tag bouncer_;
};

}  // namespace sheepbounce
