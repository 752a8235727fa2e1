#include "blockstack/blocks/Block.h"

#include "blockstack/assets/BlockStackSounds.h"
#include "blockstack/assets/BlockStackSpriteConst.h"
#include "blockstack/blocks/BlockBodies.h"
#include "blockstack/blocks/BlockMaterials.h"
#include "common/tools/MathTools.h"

namespace blockstack {

using C = BlockStackSpriteConst;
using M = BlockMaterials;
using S = BlockStackSounds;

namespace {

struct ShapeRow {
  const char* spriteKey;
  BlockBodies::Builder buildBody;
  // From the centre of mass to the middle of the outline.
  stage::Point offset;
};
constexpr ShapeRow SHAPES[] = {
    {C::BLOCK_SQUARE, BlockBodies::sq, {0, 0}}, {C::BLOCK_RECT, BlockBodies::rect, {0, 0}},
    {C::BLOCK_U, BlockBodies::u, {-3, 0}},      {C::BLOCK_O, BlockBodies::o, {0, 0}},
    {C::BLOCK_L, BlockBodies::l, {-5, -5}},     {C::BLOCK_CR, BlockBodies::cr, {0, 0}},
};

// In the order of the pictures' frames.
struct SkinRow {
  stage::Material material;
  const char* hitSound;
};
constexpr SkinRow SKINS[] = {
    {M::rubber, S::RUBBER_HIT}, {M::stone, S::ROCK_HIT}, {M::ice, S::ICE_HIT},
    {M::metal, S::METAL_HIT},   {M::wood, S::WOOD_HIT},  {M::sticky, S::STICKY_HIT},
};

int blockCount = 0;

}  // namespace

Block::Block(Shape shape, Skin skin, stage::Tag collisionType)
    : QMPhysicsEntity(SHAPES[shape].spriteKey, SHAPES[shape].buildBody(SKINS[skin].material),
                      stage::Body::Type::DYNAMIC, "Block" + std::to_string(++blockCount)),
      shape_(shape),
      skin_(skin) {
  body()->setAllowMovement(false);
  body()->setAllowRotation(false);
  body()->addTag(collisionType);
  setOffset(SHAPES[shape].offset);
}

void Block::addedToStage() {
  setFrame(skin_);
  setRotation(90 * common::MathTools::randomNumber(0, 3));
}

void Block::letFall() {
  body()->setAllowMovement(true);
  body()->setAllowRotation(true);
}

const char* Block::hitSound() const { return SKINS[skin_].hitSound; }

}  // namespace blockstack
