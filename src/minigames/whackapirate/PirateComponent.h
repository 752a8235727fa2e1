#pragma once

#include "minigames/shell/Chances.h"
#include "minigames/shell/PieceComponent.h"

namespace minigames {

// A pirate that looks out from behind a bush for a while. Its y counts from the top of the bush.
class PirateComponent : public PieceComponent {
 public:
  static constexpr const char* PIRATE_COMPONENT_NAME = "pirateComponentName";
  static constexpr const char* ITEM_WAS_THROWN = "itemWasThrown";

  static constexpr const char* TYPE_CABIN_BOY = "typeCabinBoy";
  static constexpr const char* TYPE_PIRATE = "typePirate";
  static constexpr const char* TYPE_JOKER_PIRATE = "typeJokerPirate";
  static constexpr const char* TYPE_ROYAL_PIRATE = "typeRoyalPirate";
  static constexpr const char* TYPE_PIRATE_THROWER = "typePirateThrower";

  // How likely each kind is at the start of a game.
  static Chances chances();

  void setupPirateComponent(common::SpriteRipper* spriteRipper, std::string_view type, stage::Point place);
  // The later in the game, the faster.
  void setSpeed(int secondsElapsed);

  int getPoints() const;
  // It goes down at once, and throws nothing any more.
  void gotWhacked();
  bool alreadyHit() const { return alreadyHit_; }

 protected:
  void move() override;

 private:
  struct Kind;
  static const Kind KINDS[];

  enum class Way { UP, WAITING, DOWN };
  void rise();
  void wait();
  void sink();

  const Kind* kind_ = nullptr;
  Way way_ = Way::UP;
  int moveSpeed_ = 0;
  int pauseCounter_ = 0;
  bool alreadyHit_ = false;
};

}  // namespace minigames
