#pragma once

#include "spelling/games/DriftingWordComponent.h"

namespace spelling {

// A pirate penguin that hangs from a leaf, on which a word stands. Right, the leaf tears and it falls out of
// the sky.
class SpellingPenguinSpriteComponent : public DriftingWordComponent {
 public:
  static constexpr const char* PENGUIN_ASSET_NAME = "PenguinAsset";
  static constexpr const char* LEAF_ASSET_NAME = "LeafAsset";

  void setupPenguinSprite(common::SpriteRipper* spriteRipper, const stage::Point& position);

  bool showsAnythingAt(const stage::Point& point) const override {
    return DriftingWordComponent::showsAnythingAt(point) || penguin_->showsAnythingAt(point);
  }

  void right() override;
  void wrong() override;

 protected:
  void defaultStateFunc() override;
  void stayInArea() override;
  stage::Point placeOfWord() const override;

 private:
  // Of leaf and penguin
  enum Picture { DEFAULT, RIGHT, WRONG };
  void show(Picture picture);

  stage::Ref<common::AnimatedSpriteComponent> penguin_;
  // Degrees a step
  double rocking_ = 0;
  int wrongSteps_ = 0;
};

}  // namespace spelling
