#pragma once

#include "spelling/games/SpellingShell.h"
#include "spelling/games/memorygame/CardComponent.h"

namespace spelling {

// Memory game: ten pairs of word cards. What was seen before and not remembered is an error. Short lists have
// more than two cards of a word.
class SMemoryGameView : public SpellingShell {
 public:
  SMemoryGameView();

 protected:
  void setupStage() override;
  void startQuestion() override {}

 private:
  void createMonkey();
  void createCards();

  void onCardClick(const stage::Event& event);
  void compareCards();
  bool wasWordSeenElsewhere(const CardComponent& card) const;

  std::vector<stage::Ref<CardComponent>> cards_;
  // Of the present try, when they are turned over.
  stage::Ref<CardComponent> firstCard_;
  stage::Ref<CardComponent> secondCard_;
};

}  // namespace spelling
