#include "common/consts/SpellingGameConsts.h"
#include "common/events/ExerciseEvent.h"
#include "driver/Shown.h"
#include "spelling/Lesson.h"
#include "spelling/exercises/SSnapView.h"
#include "spelling/exercises/components/CardComponent.h"
#include "spelling/exercises/components/DragableTextSpriteComponent.h"
#include "spelling/exercises/components/WordCarrierComponent.h"
#include "stage/input/Keys.h"

namespace spelling {
namespace {

using Games = common::SpellingGameConsts;

class EveryGame;
struct Play {
  int gameId;
  // One move that may bring the question to its end. Every other question has a mistake.
  void (EveryGame::*move)();
};

class EveryGame : public Lesson, public testing::WithParamInterface<Play> {
 public:
  EveryGame() {
    module->addEventListener(common::ExerciseEvent::SHOW_RESULTS, module.get(), [this] { isOver_ = true; });
  }

  void tapWord() {
    if (const auto* carrier = choose<WordCarrierComponent>(exercise.currentCorrectAnswer))
      user.click(middle(*carrier));
  }
  void feedMonster() {
    if (sees("PirateHatBtn")) return user.click("PirateHatBtn");
    if (const auto* tile = choose<DragableTextSpriteComponent>(exercise.currentCorrectAnswer))
      user.drag(middle(*tile), {1000, 400});
  }
  void typeWord() { type(exercise.currentCorrectAnswer); }
  void typeSentence() { type(exercise.currentSentence); }
  void turnCards() {
    const auto cards = driver::shown<CardComponent>(runtime.stage());
    const auto first = std::find_if(cards.begin(), cards.end(), [](auto* card) { return !card->matched(); });
    if (first == cards.end()) return;
    user.click(middle(**first));
    if (const auto* second = choose<CardComponent>((*first)->word(), *first)) user.click(middle(*second));
    user.wait(2000);
  }
  void snap() {
    const auto views = driver::shown<SSnapView>(runtime.stage());
    if (views.front()->isMatch() != makesMistake()) user.key(stage::keys::RETURN);
  }

 protected:
  // Whether it came.
  bool playToTheEnd() {
    isOver_ = false;
    int question = -1;
    for (int moves = 0; moves < 1000 && !isOver_; ++moves) {
      if (std::exchange(question, exercise.currentQuestionIndex) != question) errors_ = exercise.wrongCount;
      (this->*GetParam().move)();
      user.wait(500 + moves % 7 * 100);
      if (moves % 6 == 0) goAway();
    }
    return isOver_;
  }

 private:
  void goAway() {
    module->curView()->deactivate();
    user.wait(100);
    module->curView()->reactivate();
  }
  stage::Point middle(const stage::DisplayObject& object) {
    const stage::Rectangle box = object.bounds(runtime.stage());
    return {box.x + box.width / 2, box.y + box.height / 2};
  }
  // One with that word, or, for a mistake, one with another, if there is any.
  template <class Kind>
  const Kind* choose(const std::string& word, const Kind* except = nullptr) {
    const Kind* right = nullptr;
    for (const Kind* each : driver::shown<Kind>(runtime.stage())) {
      if (each == except || isOutOfGame(*each)) continue;
      if (each->word() == word)
        right = each;
      else if (makesMistake())
        return each;
    }
    return right;
  }
  static bool isOutOfGame(const CardComponent& card) { return card.matched(); }
  static bool isOutOfGame(const common::QMComponent& component) { return component.locked(); }

  bool makesMistake() const { return exercise.currentQuestionIndex % 2 && exercise.wrongCount == errors_; }
  void type(const std::string& text) {
    user.type(makesMistake() ? "x" : text);
    user.key(stage::keys::RETURN);
  }

  // Before this question
  int errors_ = 0;
  bool isOver_ = false;
};

TEST_P(EveryGame, EndsWithOneWord) {
  begin(GetParam().gameId, R"([{"word": "I'm"}])");
  EXPECT_TRUE(playToTheEnd());
}

TEST_P(EveryGame, EndsWithWordsOfAllKinds) {
  begin(GetParam().gameId,
        R"([{"word": "ox", "sentence": "An ox, a cat."}, {"word": "extraordinary!"}, {"word": "don't"},
            {"word": "well-known"}, {"word": "ice cream"}, {"word": "May"}, {"word": "may"},
            {"word": "cat", "sentence": "My cat naps."}, {"word": "cat"}, {"word": "Sam"}])");
  EXPECT_TRUE(playToTheEnd());
  EXPECT_GE(exercise.correctCount + exercise.wrongCount, 10);
  EXPECT_GE(exercise.wrongCount, 3);
}

INSTANTIATE_TEST_SUITE_P(Spelling, EveryGame,
                         testing::Values(Play{Games::ID_ALPHABETICAL_WORD_MONSTER, &EveryGame::feedMonster},
                                         Play{Games::ID_FLOATING_WORDS_MOVING_ALPHABETICAL,
                                              &EveryGame::tapWord},
                                         Play{Games::ID_FLOATING_WORDS_STATIC, &EveryGame::tapWord},
                                         Play{Games::ID_MEMORY_GAME, &EveryGame::turnCards},
                                         Play{Games::ID_SNAP, &EveryGame::snap},
                                         Play{Games::ID_FLOATING_WORDS_MOVING, &EveryGame::tapWord},
                                         Play{Games::ID_SPELL_THIS_WORD, &EveryGame::typeWord},
                                         Play{Games::ID_DICTATION, &EveryGame::typeSentence},
                                         Play{Games::ID_FLASH_CARD, &EveryGame::typeWord}),
                         [](const auto& test) { return "Game" + std::to_string(test.param.gameId); });

}  // namespace
}  // namespace spelling
