#pragma once

#include "common/widgets/text/FteTextComponent.h"
#include "spelling/games/TappableSpriteComponent.h"

namespace spelling {

// A card that lies face down and has a letter on its other side. At first it is locked.
class WordBuilder1CardComponent : public TappableSpriteComponent {
 public:
  static constexpr const char* CLICK = "OLDWordBuilder1CardComponent.Click";

  // Its pictures, which come in two sizes.
  struct Pictures {
    const char* faceDown;
    const char* flip;
    const char* shake;
  };
  static constexpr Pictures SMALL = {"Card_Face_Down", "Card_Flip", "Card_Shake"};
  static constexpr Pictures LARGE = {"Card_Face_Down_Large", "Card_Flip_Large", "Card_Shake_Large"};

  // A card's place is the middle of its top edge.
  void setupCardSpriteComponent(common::SpriteRipper* spriteRipper, const Pictures& pictures, int fontSize,
                                const stage::Point& place);
  // Flies there after so many seconds.
  void tweenCard(const stage::Point& place, double delay, const stage::Callback<>& then);

  const std::string& letter() const { return letter_; }
  void setLetter(const std::string& letter) { letter_ = letter; }

  void flipOver();
  void flipBack(const stage::Callback<>& then);
  void shake();

 protected:
  void onTap() override { sendEvent(CLICK); }

 private:
  stage::Point cornerAt(const stage::Point& place) const { return {place.x - skinWidth() / 2.0, place.y}; }
  void showLetter();

  Pictures pictures_ = SMALL;
  stage::Ref<common::FteTextComponent> text_;
  std::string letter_;
  int fontSize_ = 0;
};

}  // namespace spelling
