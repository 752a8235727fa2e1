#pragma once

#include "minigames/shell/Chances.h"
#include "minigames/shell/PieceComponent.h"

namespace minigames {

// Something that a pirate has thrown at the player. It grows until it is there.
class ThrownItemsComponent : public PieceComponent {
 public:
  static constexpr const char* THROWN_ITEMS_COMPONENT_NAME = "thrownItemsComponentName";
  static constexpr const char* WAS_HIT_BY_ITEM = "wasHitByPirate";

  static constexpr const char* TYPE_THROWN_ORANGE = "typeThrownOrange";
  static constexpr const char* TYPE_THROWN_ROCK = "typeThrownRock";
  static constexpr const char* TYPE_THROWN_PLANK = "typeThrownBomb";

  // How likely each kind is at the start of a game.
  static Chances chances();

  void setupThrownItemsComponent(common::SpriteRipper* spriteRipper, std::string_view type,
                                 stage::Point place);

  // In lives.
  int damageValue() const;
  const char* getDeflectSoundString() const;
  const char* getPlayerHitSoundString() const;

 protected:
  void move() override;

 private:
  struct Kind;
  static const Kind KINDS[];

  const Kind* kind_ = nullptr;
  bool hasHitPlayer_ = false;
};

}  // namespace minigames
