#include "sheepbounce/characters/SheepBounceCharacter.h"

#include <algorithm>

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "arcade/records/SecretCodeConsts.h"

namespace sheepbounce {

using arcade::ArcadeSecretCodeVO;
using C = arcade::SecretCodeConsts;
using stage::Shape;

namespace {

constexpr double SHADOW_WIDTH = 78;
constexpr double PENPEN_WIDTH = 40;
constexpr double WORDMONSTER_WIDTH = 110;

template <int RADIUS>
stage::Ref<Shape> circle() {
  return Shape::circle(RADIUS);
}
stage::Ref<Shape> monster() { return Shape::rectangle({-45, -50, 70, 100}); }

constexpr PlayerKind SHEEP{circle<30>, 30, 1, 1, {2, 94}, {95, 101}};
constexpr PlayerKind KOALA{circle<21>, 21, 2, 9, {15, 70}, {10, 14}};
constexpr PlayerKind PENPEN{circle<21>, 21, 2, 9, {15, 85}, {10, 14}};
constexpr PlayerKind WORD_MONSTER{monster, 50, 0.35, 9, {15, 90}, {10, 14}};

// The first one needs no code.
constexpr SheepBounceCharacter CHARACTERS[] = {
    {C::SHEEP_WHITE_SHEEP_CODE, "CharacterSheepWhite", &SHEEP, 1},
    {C::SHEEP_BLACK_SHEEP_CODE, "CharacterSheepBlack", &SHEEP, 1},
    {C::SHEEP_BLUE_SHEEP_CODE, "CharacterSheepBlue", &SHEEP, 1},
    {C::SHEEP_PINK_SHEEP_CODE, "CharacterSheepPink", &SHEEP, 1},
    {C::SHEEP_GREEN_SHEEP_CODE, "CharacterSheepGreen", &SHEEP, 1},
    {C::SHEEP_WORD_MONSTER_CODE, "CharacterWordMonster", &WORD_MONSTER, WORDMONSTER_WIDTH / SHADOW_WIDTH},
    {C::SHEEP_PENPEN_CODE, "CharacterPenPen", &PENPEN, PENPEN_WIDTH / SHADOW_WIDTH},
    {C::SHEEP_KOALA_CODE, "CharacterKoala", &KOALA, PENPEN_WIDTH / SHADOW_WIDTH},
};

}  // namespace

const SheepBounceCharacter& SheepBounceCharacter::chosen() {
  const std::string code = ArcadeSecretCodeVO::getInstance().whichGroupCodeIsEnabled(
      ArcadeSecretCodeVO::CONFLICTING_GROUP_CHARACTER);
  const auto found = std::find_if(std::begin(CHARACTERS), std::end(CHARACTERS),
                                  [&](const SheepBounceCharacter& each) { return each.code == code; });
  return found == std::end(CHARACTERS) ? CHARACTERS[0] : *found;
}

}  // namespace sheepbounce
