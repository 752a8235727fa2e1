#pragma once

#include "spelling/games/SpellingShell.h"
#include "spelling/games/WordCarrierComponent.h"
#include "stage/input/PointerEvent.h"

namespace spelling {

// Base of the games in which the heard word is found among characters that carry one each.
class WordCarriersView : public SpellingShell {
 public:
  static constexpr int MAX_WORDS_ON_STAGE = 10;

 protected:
  using SpellingShell::SpellingShell;

  // One for each question, on places in design units that are stretched to the screen and dealt by chance.
  // The first question's is on top.
  void createCarriers(std::vector<stage::Point> places);
  virtual stage::Ref<WordCarrierComponent> createCarrier(const std::string& word,
                                                         const stage::Point& position) = 0;

  void startQuestion() override { hearWordPlusSentence(); }
  virtual bool isWanted(const std::string& word) const { return word == curQuestion.word; }
  // The carrier shows it already. The next question comes after a moment.
  virtual void onRightChoice(const std::string& word);

 private:
  void onPress(const stage::PointerEvent& event);
  void bringToFront(WordCarrierComponent& carrier);
  void showWanted();

  // The last one is on top.
  std::vector<stage::Ref<WordCarrierComponent>> carriers_;
};

}  // namespace spelling
