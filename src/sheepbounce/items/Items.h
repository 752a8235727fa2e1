#pragma once

#include "sheepbounce/assets/SheepBounceAssets.h"
#include "sheepbounce/items/InteractableItem.h"

namespace sheepbounce {

// A star; its colour tells what it is worth.
class PointsPickup : public InteractableItem {
 public:
  enum Type { TYPE_RED, TYPE_YELLOW, TYPE_BLUE, TYPE_GREEN };

  static constexpr int POINTS_TYPE_RED = 2;
  static constexpr int POINTS_TYPE_YELLOW = 5;
  static constexpr int POINTS_TYPE_BLUE = 20;
  static constexpr int POINTS_TYPE_GREEN = 10;

  explicit PointsPickup(Type type)
      : InteractableItem(KINDS[type].spriteKey, 15), points_(KINDS[type].points) {}

  int points() const { return points_; }

 protected:
  void showCollected(int frame) override {
    if (frame > 1) return;
    setRotation(0);
    playOnce(6, 29);
  }
  void playComplete() override { leave(); }

 private:
  struct Kind {
    const char* spriteKey;
    int points;
  };
  static constexpr Kind KINDS[] = {{SheepBounceAssets::ASSET_SHEEPBOUNCE_STAR_RED, POINTS_TYPE_RED},
                                   {SheepBounceAssets::ASSET_SHEEPBOUNCE_STAR_YELLOW, POINTS_TYPE_YELLOW},
                                   {SheepBounceAssets::ASSET_SHEEPBOUNCE_STAR_BLUE, POINTS_TYPE_BLUE},
                                   {SheepBounceAssets::ASSET_SHEEPBOUNCE_STAR_GREEN, POINTS_TYPE_GREEN}};

  int points_;
};

// Kicks a character upwards.
class Bouncer : public InteractableItem {
 public:
  Bouncer() : InteractableItem(SheepBounceAssets::ASSET_SHEEPBOUNCE_BOUNCER_ANGRY, 55) {}

 protected:
  void turn() override {}
  void flash() override { playFlashing(22, 49); }
  void showCollected(int frame) override {
    if (frame == 1) playOnce(9, 18);
    if (frame == 30) leave();
  }
};

// Makes two characters of one.
class MultiSheep : public InteractableItem {
 public:
  MultiSheep() : InteractableItem(SheepBounceAssets::ASSET_SHEEPBOUNCE_MULTISHEEP, 15) {}

 protected:
  void showCollected(int) override { leave(); }
};

}  // namespace sheepbounce
