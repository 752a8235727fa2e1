#include "common/widgets/popups/TreasureChestComponent.h"

#include "common/tools/MathTools.h"

namespace common {

namespace {

constexpr int TREASURES = 7;
constexpr int LAST_PICTURE = 10;
// In design units.
constexpr double TOP = -200;
constexpr double BELOW_FRONT = 20;

}  // namespace

void TreasureChestComponent::setupTreasureChest(SpriteRipper* spriteRipper, const stage::Point& pos) {
  setupAnimatedSpriteComponent(spriteRipper, TREASURE_CHEST_BACK, pos);
  treasureChestFront_ = stage::make<AnimatedSpriteComponent>();
  treasureChestFront_->setupAnimatedSpriteComponent(spriteRipper, TREASURE_CHEST_FRONT,
                                                    translatePoint(-42, 15, false));
  addComponent(treasureChestFront_);
  for (int i = 0; i < TREASURES; ++i) createTreasure();
}

void TreasureChestComponent::createTreasure() {
  const Falling falling{stage::make<stage::Container>(), stage::make<AnimatedSpriteComponent>()};
  falling.treasure->setupAnimatedSpriteComponent(spriteRipper(), TREASURE);
  falling.treasure->freezeAnim();
  addComponent(falling.treasure);
  falling.holder->addChild(falling.treasure);
  startFall(falling, MathTools::randomNumber(TOP * scaleAmount(),
                                             treasureChestFront_->y() + BELOW_FRONT * scaleAmount()));
  addChildAt(falling.holder, 1);
  treasureArray_.push_back(falling);
}

void TreasureChestComponent::startFall(const Falling& falling, double y) {
  const double scale = scaleAmount();
  falling.holder->setPlace(MathTools::randomNumber(-32 * scale, treasureChestFront_->width() - 92 * scale),
                           y);
  falling.treasure->overrideCurAnimFrame(static_cast<int>(MathTools::randomNumber(0, LAST_PICTURE)));
  falling.treasure->setPlace(-falling.treasure->width() / 2, -falling.treasure->height() / 2);
}

void TreasureChestComponent::moveLoop() {
  const double scale = scaleAmount();
  for (const Falling& falling : treasureArray_) {
    stage::Container& holder = *falling.holder;
    if (holder.opacity() < 1) holder.setOpacity(holder.opacity() + 0.03);
    holder.setY(holder.y() + 3 * scale);
    holder.setRotation(holder.rotation() + 3);
    if (holder.y() <= treasureChestFront_->y() + BELOW_FRONT * scale) continue;
    startFall(falling, TOP * scale);
    holder.setOpacity(0);
  }
}

void TreasureChestComponent::clearComponentData() {
  for (const Falling& falling : std::exchange(treasureArray_, {})) removeChild(falling.holder);
  AnimatedSpriteComponent::clearComponentData();
}

}  // namespace common
