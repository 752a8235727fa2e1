#include "blockstack/assets/BlockStackSpriteConst.h"

namespace blockstack {

using C = BlockStackSpriteConst;

namespace {

constexpr const char* DEFAULT_RIPPER_KEY = "defaultRipperKey";

constexpr arcade::QMGameRipper::Sprite SPRITES[] = {
    {"Turtle", C::TURTLE},
    {"Water", C::WATER},
    {"Water2", C::WATER2},
    {"UBlockSprite", C::BLOCK_U},
    {"SqBlockSprite", C::BLOCK_SQUARE},
    {"RectBlockSprite", C::BLOCK_RECT},
    {"OBlockSprite", C::BLOCK_O},
    {"LBlockSprite", C::BLOCK_L},
    {"CrBlockSprite", C::BLOCK_CR},
    {"PenelopeBird", C::PENELOPE_BIRD},
    {"assets.blockstack.Background", C::BACKGROUND_LARGE},
};

}  // namespace

void BlockStackSpriteConst::rip(arcade::QMGameRipper& ripper) {
  ripper.ripArray(SPRITES, DEFAULT_RIPPER_KEY);
}

}  // namespace blockstack
