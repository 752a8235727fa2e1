#include "common/events/ExerciseEvent.h"
#include "spelling/Lesson.h"
#include "spelling/RightMoves.h"
#include "spelling/WordSearch.h"

namespace spelling {
namespace {

using Exercise = common::SharedMasterExerciseVO;

struct Player {
  int gameId;
  void (*move)(driver::User& user, const Exercise& exercise);
  void (*mistake)(driver::User& user, const Exercise& exercise);
};

void tapCarrierOf(driver::User& user, const Exercise& exercise) {
  tapCarrier(user, exercise.currentCorrectAnswer);
}
void tapAnotherCarrier(driver::User& user, const Exercise& exercise) {
  tapCarrier(user, exercise.currentCorrectAnswer, false);
}
void typeWord(driver::User& user, const Exercise& exercise) {
  typeAnswer(user, exercise.currentCorrectAnswer);
}
void typeNonsense(driver::User& user, const Exercise&) { typeAnswer(user, "nonsense"); }

const Player PLAYERS[] = {
    {101,
     [](auto& user, auto& exercise) {
       user.find("PirateHatBtn") ? user.click("PirateHatBtn")
                                 : feedMonster(user, exercise.currentCorrectAnswer);
     },
     [](auto& user, auto& exercise) {
       for (const auto& question : exercise.questionsArray)
         if (question.word != exercise.currentCorrectAnswer && user.find(question.word))
           return feedMonster(user, question.word);
     }},
    {102, tapCarrierOf, tapAnotherCarrier},
    {103, tapCarrierOf, tapAnotherCarrier},
    {104, [](auto& user, auto&) { turnTwoCards(user); },
     [](auto& user, auto&) { turnTwoCards(user, false); }},
    {105, [](auto& user, auto&) { snap(user); }, [](auto& user, auto&) { snap(user, false); }},
    {106, tapCarrierOf, tapAnotherCarrier},
    {107, [](auto& user, auto& exercise) { WordSearch(user).tapOn(exercise.currentCorrectAnswer); },
     [](auto& user, auto&) {
       user.click(WordSearch::nameOf(0));
       user.click(WordSearch::nameOf(1));
     }},
    {108, [](auto& user, auto&) { tapCard(user); }, [](auto& user, auto&) { tapCard(user, false); }},
    {109, [](auto& user, auto&) { typeLetter(user); }, [](auto& user, auto&) { user.type("?"); }},
    {110, [](auto& user, auto& exercise) { joinPlanks(user, exercise.currentCorrectAnswer); },
     [](auto& user, auto& exercise) { joinPlanks(user, exercise.currentCorrectAnswer, false); }},
    {111, typeWord, typeNonsense},
    {112, [](auto& user, auto& exercise) { tapNextWord(user, exercise.currentSentence); },
     [](auto& user, auto& exercise) { tapNextWord(user, exercise.currentSentence, false); }},
    {113, [](auto& user, auto& exercise) { typeAnswer(user, exercise.currentSentence); }, typeNonsense},
    {114, typeWord, typeNonsense},
};

const char* const LISTS[] = {
    R"([{"word": "cat", "sentence": "My cat naps."}])",
    R"([{"word": "at"}, {"word": "disappointment", "sentence": "What a disappointment!"},
        {"word": "don’t", "sentence": "I don’t know."}, {"word": "well-known"}, {"word": "ice cream"},
        {"word": "May", "sentence": "Is it May – or June?"}, {"word": "may"}, {"word": "cat"}, {"word": "cat"},
        {"word": "café"}, {"word": "x"}])"};

constexpr int MOST_TRIES = 30;

class EveryGameEnds : public Lesson, public testing::WithParamInterface<std::tuple<Player, const char*>> {
 protected:
  // Nothing happens when the game isn't ready for it, or has no room for a mistake.
  void attempt(void (*move)(driver::User&, const Exercise&)) {
    try {
      move(user, exercise);
    } catch (const std::exception&) {
    }
  }
  void goToBackground() {
    auto& view = dynamic_cast<common::QMView&>(*module->curView());
    view.deactivate();
    user.wait(500);
    view.reactivate();
  }
};

TEST_P(EveryGameEnds, WithAMistakeInEachQuestionAndAfterTheBackground) {
  const auto& [player, words] = GetParam();
  begin(player.gameId, words);
  bool hasEnded = false;
  module->curView()->addEventListener(common::ExerciseEvent::SHOW_RESULTS, module.get(),
                                      [&] { hasEnded = true; });
  int wrongBefore = 0;
  for (int moves = 0, question = -1, tries = 0; !hasEnded && moves < 2000; ++moves) {
    if (std::exchange(question, exercise.currentQuestionIndex) != exercise.currentQuestionIndex) {
      wrongBefore = exercise.wrongCount;
      tries = 0;
    }
    const bool errs = exercise.wrongCount == wrongBefore && tries++ < MOST_TRIES;
    attempt(errs ? player.mistake : player.move);
    user.wait(moves % 7 * 100);
    if (moves % 5 == 0) goToBackground();
  }
  EXPECT_TRUE(hasEnded);
  EXPECT_EQ(exercise.currentQuestionIndex + 1, static_cast<int>(exercise.number_of_questions));
}

INSTANTIATE_TEST_SUITE_P(Games, EveryGameEnds,
                         testing::Combine(testing::ValuesIn(PLAYERS), testing::ValuesIn(LISTS)),
                         [](const auto& test) {
                           return std::to_string(std::get<0>(test.param).gameId) +
                                  (std::get<1>(test.param) == LISTS[0] ? "OneWord" : "OddWords");
                         });

}  // namespace
}  // namespace spelling
