#pragma once

#include "spelling/games/DriftingWordComponent.h"

namespace spelling {

// An air bubble with a word in it. It drifts in straight lines, and turns at the edges of its area and before
// the corner where the helper stands. Right, it pops.
class SpellingBubbleSpriteComponent : public DriftingWordComponent {
 public:
  static constexpr const char* BUBBLE_SPRITE_DEFAULT = "OLDSpellingBubbleSpriteComponent.BubbleSpriteDefault";
  static constexpr const char* BUBBLE_SPRITE_RIGHT = "OLDSpellingBubbleSpriteComponent.BubbleSpriteRight";
  static constexpr const char* BUBBLE_SPRITE_WRONG = "OLDSpellingBubbleSpriteComponent.BubbleSpriteWrong";

  // After the bounds.
  void setupBubbleSprite(common::SpriteRipper* spriteRipper, const stage::Point& position);

  void right() override;
  void wrong() override;

 protected:
  void defaultStateFunc() override { updateCurAnimFrame(true, isReverse_); }
  void stayInArea() override;
  stage::Point placeOfWord() const override;

 private:
  // Both sides are counted from the lower right corner, in design units.
  bool isInCorner(const stage::Point& point, double side) const;
  void chooseDirection();

  bool isReverse_ = false;
};

}  // namespace spelling
