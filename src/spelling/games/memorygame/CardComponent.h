#pragma once

#include "common/widgets/text/FteTextComponent.h"
#include "spelling/games/TappableSpriteComponent.h"

namespace spelling {

// A card of the memory game. It lies face down, and shows its word when it is turned over.
class CardComponent : public TappableSpriteComponent {
 public:
  // It was tapped; it takes no more taps until it lies face down again.
  static constexpr const char* CLICK = "OLDCardComponent.Click";
  // The second card of a try has been seen long enough.
  static constexpr const char* COMPARE_CARDS = "OLDCardComponent.CompareCards";

  static constexpr const char* CARD_UNFLIPPED = "Card_Unflipped";
  static constexpr const char* CARD_FLIPPING = "Card_Flipping";
  static constexpr const char* CARD_FLIPPED = "Card_Flipped";

  void setupCardSpriteComponent(common::SpriteRipper* spriteRipper, const std::string& word, int fontSize,
                                const stage::Point& position);
  const std::string& word() const { return name(); }

  void flipOver(bool isFirstCard);
  void flipBack();
  // It was matched, and is out of the game.
  void fadeOut();
  bool matched() const { return matched_; }

  // In a try that didn't match.
  bool shownBefore = false;

  // Those that lie face up can be tapped again after a popup.
  void enableMe() override;

 protected:
  void onTap() override;

 private:
  void flip(const stage::Callback<>& then, bool isBack);
  void lieFaceDown();
  void fade();

  stage::Ref<common::FteTextComponent> label_;
  bool matched_ = false;
};

}  // namespace spelling
