#pragma once

#include "child/driver/Shown.h"
#include "child/driver/User.h"
#include "common/tools/StringTool.h"
#include "spelling/games/WordCarrierComponent.h"
#include "spelling/games/jigsaw/SJigsawComponent.h"
#include "spelling/games/memorygame/CardComponent.h"
#include "spelling/games/sentencejumble/SentenceBubbleComponent.h"
#include "spelling/games/snap/SSnapView.h"
#include "spelling/games/wordbuilder1/WordBuilder1CardComponent.h"
#include "spelling/games/wordbuilder2/STotemSpriteComponent.h"
#include "stage/input/Keys.h"
#include "stage/values/Text.h"

// How a child who knows the answer plays on. Who can't go on throws.
namespace spelling {

template <class Object>
const Object& seen(const driver::User& user, std::string_view name) {
  const auto* object = dynamic_cast<const Object*>(user.find(name));
  if (!object) throw std::runtime_error("nothing of this kind is called " + std::string(name));
  return *object;
}

inline const stage::Container& ground(const driver::User& user) {
  return seen<stage::Container>(user, "ContentStage");
}

inline stage::Point middleOf(const stage::DisplayObject& object) {
  return object.toStage({object.width() / 2, object.height() / 2});
}

// Alphabetical Word Monster
inline void feedMonster(driver::User& user, const std::string& word) {
  user.drag(middleOf(seen<stage::DisplayObject>(user, word)),
            {ground(user).stage()->stageWidth() / 2.0 + 330, 400});
}

// The games in which the words are carried: on that word, or on another one.
inline void tapCarrier(driver::User& user, const std::string& word, bool isRight = true) {
  for (const auto* carrier : driver::shown<WordCarrierComponent>(ground(user)))
    if (!carrier->locked() && (carrier->word() == word) == isRight)
      return user.click(middleOf(*driver::shown<common::FteTextComponent>(*carrier).front()));
  throw std::runtime_error("nobody carries it");
}

// Memory game: the first card that is left, and one with the same word, or with another.
inline void turnTwoCards(driver::User& user, bool isRight = true) {
  auto cards = driver::shown<CardComponent>(ground(user));
  std::erase_if(cards, [](const CardComponent* card) { return card->matched(); });
  const auto second = std::find_if(cards.begin(), cards.end(), [&](const CardComponent* card) {
    return card != cards[0] && (card->word() == cards[0]->word()) == isRight;
  });
  if (second == cards.end()) throw std::runtime_error("no such two cards");
  for (const CardComponent* card : {cards[0], *second}) {
    user.click(card->toStage({card->skinWidth() / 2.0, card->skinHeight() / 2.0}));
    user.wait(600);
  }
}

// Word Snap: lets pairs pass until both words are the same, or until they are not.
inline void awaitPair(driver::User& user, bool isMatch) {
  constexpr int A_MINUTE = 600;
  for (int i = 0; i < A_MINUTE; ++i, user.wait(100))
    if (user.find("SnapButton") &&
        dynamic_cast<const SSnapView&>(*ground(user).parent()).isMatch() == isMatch)
      return;
  throw std::runtime_error("no such pair comes");
}
inline void snap(driver::User& user, bool isRight = true) {
  awaitPair(user, isRight);
  user.click("SnapButton");
}

// Into what is open, and the return key.
inline void typeAnswer(driver::User& user, const std::string& answer) {
  user.type(answer);
  user.key(stage::keys::RETURN);
}

// Word Builder 1: on the place of the letter that is shown, or on one where it doesn't belong.
inline void tapCard(driver::User& user, bool isRight = true) {
  using Card = WordBuilder1CardComponent;
  const std::string shown = seen<Card>(user, Card::LARGE.faceDown).letter();
  for (int i = 0;; ++i) {
    const std::string name = "WordBuilder1Card" + std::to_string(i);
    const Card& card = seen<Card>(user, name);
    if (!card.locked() && (card.letter() == shown) == isRight) return user.click(name);
  }
}

// Sentence Jumble: the next word of the sentence, or one that comes at another time.
inline void tapNextWord(driver::User& user, const std::string& sentence, bool isRight = true) {
  std::vector<std::string> words = common::StringTool::generateCleanWordsArray(sentence);
  std::erase(words, "");
  const auto* found = dynamic_cast<const SentenceBubbleComponent*>(user.find("SmallTextAsset"));
  const std::string& next = words.at(found ? found->words().size() : 0);
  for (const auto& word : seen<SentenceBubbleComponent>(user, "LargeTextAsset").words())
    if (!word->locked() && (stage::text::lowerCase(word->text()) == next) == isRight)
      return user.click(word->toStage({word->width() / 2, word->height() / 2}));
}

// Word Builder 2: the letter of the statue that is selected.
inline void typeLetter(driver::User& user) {
  for (int i = 0;; ++i) {
    const auto& totem = seen<STotemSpriteComponent>(user, "Totem" + std::to_string(i));
    if (totem.isSelected() && totem.isWaiting()) return user.type(totem.currentLetterString());
  }
}

// Jigsaw: taps two planks and the Mark button. Of all that fit, those with the longest left half.
template <class Fits>
void joinPlanks(driver::User& user, Fits fits) {
  using Plank = SJigsawComponent;
  std::vector<const Plank*> sides[2];
  for (int i = 0;; ++i) {
    const auto* plank = dynamic_cast<const Plank*>(user.find("JigsawPlank" + std::to_string(i)));
    if (!plank) break;
    if (!plank->locked()) sides[plank->side()].push_back(plank);
  }
  std::pair<const Plank*, const Plank*> chosen;
  for (const Plank* left : sides[Plank::LEFT])
    for (const Plank* right : sides[Plank::RIGHT])
      if (fits(left->getText() + right->getText()) &&
          (!chosen.first || left->getText().size() > chosen.first->getText().size()))
        chosen = {left, right};
  if (!chosen.first) throw std::runtime_error("no two planks fit");
  user.click(chosen.first->name());
  user.click(chosen.second->name());
  user.wait(700);
  user.click("MarKBtn");
}

// Two that make the text, or two others.
inline void joinPlanks(driver::User& user, const std::string& text, bool isRight = true) {
  joinPlanks(user, [&](const std::string& joined) { return (joined == text) == isRight; });
}

}  // namespace spelling
