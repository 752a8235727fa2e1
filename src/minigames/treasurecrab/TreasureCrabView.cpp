/*
 * Runs the crab game from gameLoop, which steers the crab, drops treasure at random and has the
 * penguins throw in the background. The pieces move by themselves and report back by events, for
 * which buildGame registers the handlers. A falling piece that overlaps the hidden hit box is
 * scored and may cost lives, and losing the last life ends the game. Destroyed pieces are used
 * again instead of being replaced. Distances in design units are multiplied by scaleAmount()
 * wherever they meet positions on the stage.
 */
#include "minigames/treasurecrab/TreasureCrabView.h"

#include "common/tools/MathTools.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"

namespace minigames {

using common::ExerciseAsset;
using common::MathTools;
using common::SoundEffectConsts;
using stage::Point;

namespace {

constexpr const char* RED_HIT_NAME = "redHitName";
constexpr const char* CRAB_HIT_BOX = "CrabHitBox";

// The clip Treasure is listed under two names, so that TreasureKind::frame() picks the same
// picture for falling and for background treasure.
constexpr ExerciseAsset ASSETS[] = {
    {"assets.treasurecrab.Background", ExerciseAsset::BACKGROUND},
    {"Treasure", ExerciseAsset::CLIP, TreasureComponent::TREASURE_COMPONENT_NAME},
    {"Treasure", ExerciseAsset::CLIP, BackgroundTreasureComponent::BACKGROUND_TREASURE_COMPONENT_NAME, 0.5},
    {"assets.treasurecrab.Penguin", ExerciseAsset::CLIP,
     BackgroundPenguinComponent::BACKGROUND_PENGUIN_COMPONENT_NAME},
    {"Crab", ExerciseAsset::CLIP, CrabComponent::CRAB_COMPONENT_NAME},
    {"CrabHurt", ExerciseAsset::CLIP, CrabComponent::CRAB_COMPONENT_HURT},
    {"BasketCatch", ExerciseAsset::CLIP, BasketComponent::BASKET_COMPONENT_NAME},
    {"RedHit", ExerciseAsset::SPRITE, RED_HIT_NAME},
    {"CrabHitBox", ExerciseAsset::SPRITE, CRAB_HIT_BOX},
};

// These are the sound names that the table of TreasureKind gives to checkForCollision.
constexpr common::ExerciseSound SOUNDS[] = {
    {"SFX_Coin01", SoundEffectConsts::TREASURE_CRAB_COIN_SOUND_1},
    {"SFX_Coin02", SoundEffectConsts::TREASURE_CRAB_COIN_SOUND_2},
    {"SFX_Coin03", SoundEffectConsts::TREASURE_CRAB_COIN_SOUND_3},
    {"SFX_Coin04", SoundEffectConsts::TREASURE_CRAB_COIN_SOUND_4},
    {"SFX_Coin05", SoundEffectConsts::TREASURE_CRAB_COIN_SOUND_5},
    {"SFX_CatchingRock", SoundEffectConsts::TREASURE_CRAB_ROCK_SOUND},
    {"SFX_CatchingBomb", SoundEffectConsts::TREASURE_CRAB_BOMB_SOUND},
};

constexpr Minigame GAME{.accomplishmentName = common::AccomplishmentConsts::NAME_TREASURE_CRAB,
                        .assetBuilderName = "TreasureCrabAssetBuilder",
                        .package = "treasurecrab",
                        .assets = ASSETS,
                        .sounds = SOUNDS,
                        .thresholds = {1000, 2500, 5000}};

// In design units.
constexpr Point CRAB{450, 650};
constexpr Point BASKET{455, 650};
constexpr Point HIT_BOX_ON_CRAB{-15, -75};
// Relative to the crab's x, and equal to the distance between CRAB and BASKET, so the basket does
// not jump when the crab first moves.
constexpr double BASKET_ON_CRAB = 5;
constexpr Point PENGUINS[] = {{680, 440}, {350, 220}, {600, 220}};
constexpr double HAND_OF_PENGUIN = -5;

constexpr double LARGEST_TREASURE = 50;
constexpr int RED_HIT_FRAMES = 3;

}  // namespace

TreasureCrabView::TreasureCrabView() : MinigameShell(GAME), treasures_(TreasureKind::chances()) {
  currentLives = TOTAL_LIVES;
}

void TreasureCrabView::buildGame() {
  MinigameShell::buildGame();
  createPenguins();
  createCrab();
  createRedHit();
  // Both handlers cast the event's target to a component type, so a sender of another type would
  // make the cast throw.
  addEventListener(TreasureComponent::CHECK_FOR_COLLISION, this, &TreasureCrabView::checkForCollision);
  addEventListener(BackgroundPenguinComponent::THROW_NEW_BACKGROUND_TREASURE, this,
                   &TreasureCrabView::throwNewBgTreasure);
}

void TreasureCrabView::createPenguins() {
  for (const Point place : PENGUINS) {
    const auto penguin = createAnimatedSprite<BackgroundPenguinComponent>(
        BackgroundPenguinComponent::BACKGROUND_PENGUIN_COMPONENT_NAME, place);
    // The id is taken before the push and is therefore the index in bgPenguinAr_. One treasure is
    // pushed for each penguin, so the same id finds its treasure in bgTreasureAr_.
    penguin->id = static_cast<int>(bgPenguinAr_.size());
    bgPenguinAr_.push_back(penguin);

    const auto treasure = stage::make<BackgroundTreasureComponent>();
    treasure->setupBackgroundTreasureComponent(spriteRipper, treasures_.choose(),
                                               translatePoint(place.x + HAND_OF_PENGUIN, place.y));
    bgTreasureAr_.push_back(treasure);
    addTo(gameStage(), treasure);
  }
}

void TreasureCrabView::createCrab() {
  // Treasure made during the game goes into this layer, which joins the stage before the basket
  // and the crab are created.
  fallingTreasureLayer_ = stage::make<stage::Container>();
  gameStage()->addChild(fallingTreasureLayer_);
  hitBox_ = createStaticSprite(CRAB_HIT_BOX);
  hitBox_->setVisible(false);
  basket_ = createAnimatedSprite<BasketComponent>(BasketComponent::BASKET_COMPONENT_NAME, BASKET);
  crab_ = createAnimatedSprite<CrabComponent>(CrabComponent::CRAB_COMPONENT_NAME, CRAB);
}

void TreasureCrabView::createRedHit() {
  redHit_ = createStaticSprite(RED_HIT_NAME);
  centreMC(redHit_);
  redHit_->setVisible(false);
}

void TreasureCrabView::gameLoop() {
  MinigameShell::gameLoop();
  // Once the game is over, the crab is no longer steered and no new treasure is started.
  if (isGameOver()) return;
  // Counts loops, not time. After a hit sets it to 3, three loops count down to 0 and the fourth
  // hides the red picture.
  if (redHitDelay_ > 0)
    --redHitDelay_;
  else
    redHit_->setVisible(false);
  moveCrab();
  createTreasure();
  throwInBackground();
  // Many loops fall within one second, but the weights may change just once for it. Second 0
  // changes nothing, because previousSecond_ starts at 0.
  if (const int second = secondsElapsed(); second > previousSecond_) {
    previousSecond_ = second;
    treasures_.changeWeighting(second);
  }
}

void TreasureCrabView::moveCrab() {
  // Hit box and basket take the crab's place before it is steered in this loop. With the crab at x
  // = 900 and a scale of 2, the hit box goes to 870 and the basket to 910.
  hitBox_->setPlace(crab_->x() + HIT_BOX_ON_CRAB.x * scaleAmount(),
                    crab_->y() + HIT_BOX_ON_CRAB.y * scaleAmount());
  basket_->setX(crab_->x() + BASKET_ON_CRAB * scaleAmount());
  handleKeyboardInput();
  crab_->moveCrab(xAccel());
}

void TreasureCrabView::createTreasure() {
  constexpr int PATIENCE = 96;
  const int seconds = secondsElapsed();
  // A draw must exceed the limit to drop something. The limit is 96 at the start and 90 after 60
  // seconds, as the division drops the remainder, so treasure becomes more frequent by steps of
  // ten seconds.
  if (MathTools::randomNumber(0, 100) <= PATIENCE - seconds / 10) return;
  const auto treasure =
      nextPiece(treasureArray_, [this](TreasureComponent* added) { addTo(fallingTreasureLayer_, added); });
  // A reused piece still has its old kind, place and speed, so all of them are set anew.
  treasure->setupTreasureComponent(spriteRipper, treasures_.choose(), chooseTreasurePos());
  treasure->setSpeed(seconds);
}

Point TreasureCrabView::chooseTreasurePos() const {
  // The right margin leaves room for the largest treasure: a stage 1024 wide at scale 1 gives x up
  // to 974. It starts above the screen and falls into view.
  return {MathTools::randomNumber(0, getStageWidth() - LARGEST_TREASURE * scaleAmount()),
          rescaleY(-LARGEST_TREASURE)};
}

void TreasureCrabView::throwInBackground() {
  // A penguin throws again when its own treasure has left the screen, so each has one treasure in
  // the air at a time.
  for (const auto& penguin : bgPenguinAr_)
    if (bgTreasureAr_[penguin->id]->destroyed()) penguin->throwItem();
}

void TreasureCrabView::throwNewBgTreasure(const stage::Event& event) {
  const auto& penguin = dynamic_cast<BackgroundPenguinComponent&>(*event.target());
  // The penguin's x is already a stage position, so the offset alone is scaled here, whereas
  // createPenguins hands design units to translatePoint.
  bgTreasureAr_[penguin.id]->setupBackgroundTreasureComponent(
      spriteRipper, treasures_.choose(), {penguin.x() + HAND_OF_PENGUIN * scaleAmount(), penguin.y()});
}

void TreasureCrabView::checkForCollision(const stage::Event& event) {
  auto& treasure = dynamic_cast<TreasureComponent&>(*event.target());
  if (!hitBox_->overlaps(treasure)) return;
  // A destroyed piece no longer moves and so sends no further collision events, which makes a
  // catch count once. Its kind stays readable for the lines below.
  treasure.destroyMe();
  basket_->basketHit();
  soundManager().playSFX(treasure.kind().sound);
  addToScore(treasure.kind().points);
  if (treasure.kind().damage) takeDamage(treasure.kind().damage);
}

void TreasureCrabView::takeDamage(int lives) {
  crab_->crabHurt();
  redHit_->setVisible(true);
  redHitDelay_ = RED_HIT_FRAMES;
  // A bomb costs 5 lives, as many as a game starts with, so a single one ends it.
  currentLives -= lives;
  if (currentLives <= 0) gameOver();
}

void TreasureCrabView::gameOver() {
  MinigameShell::gameOver();
  // Clears whatever is still falling, including pieces that are already destroyed, for which this
  // changes nothing.
  for (const auto& treasure : treasureArray_) treasure->destroyMe();
}

}  // namespace minigames
