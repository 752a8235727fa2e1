#pragma once

#include "spelling/games/SpellingShell.h"
#include "spelling/games/wordbuilder1/WordBuilder1CardComponent.h"

namespace spelling {

// Word Builder 1: the letters of the heard word lie face down in a row. A large card shows one of them after
// another, in any order, and the student taps the place where it belongs.
class SWordBuilder1View : public SpellingShell {
 public:
  SWordBuilder1View();

 protected:
  double ripScale(const common::ExerciseAsset& asset) const override;
  void setupStage() override;
  void startQuestion() override;

 private:
  using Card = WordBuilder1CardComponent;

  double cardScale() const;
  stage::Point placeInRow(int card) const;
  // One card after another. The step follows when all have arrived.
  void moveCards(bool isIntoRow, const stage::Callback<>& then);

  void dealCards();
  void onCardsDealt();
  void onCardClicked(const stage::Event& event);
  void showNextLetter();
  void onWordComplete();

  stage::Ref<common::QMComponent> fortuneTeller_;
  stage::Ref<Card> showCard_;
  // Those of the word, in the order of its letters.
  std::vector<stage::Ref<Card>> cards_;
  // The one that is shown now is the last.
  std::vector<std::string> lettersToShow_;
  // The letter whose places are being tapped.
  std::string lastTapped_;
  double lastTapTime_ = 0;
};

}  // namespace spelling
