#pragma once

#include "common/records/SharedMasterExerciseVO.h"
#include "spelling/RightMoves.h"
#include "spelling/WordSearch.h"

namespace spelling {

using Exercise = common::SharedMasterExerciseVO;

// How one plays a spelling game, rightly and wrongly. Both may throw when the game isn't ready for it.
struct Player {
  int gameId;
  void (*move)(driver::User& user, const Exercise& exercise);
  void (*mistake)(driver::User& user, const Exercise& exercise);
};

inline void tapCarrierOf(driver::User& user, const Exercise& exercise) {
  tapCarrier(user, exercise.currentCorrectAnswer);
}
inline void tapAnotherCarrier(driver::User& user, const Exercise& exercise) {
  tapCarrier(user, exercise.currentCorrectAnswer, false);
}
inline void typeWord(driver::User& user, const Exercise& exercise) {
  typeAnswer(user, exercise.currentCorrectAnswer);
}
inline void typeNonsense(driver::User& user, const Exercise&) { typeAnswer(user, "nonsense"); }

// One after another; after a mistake it may have been found already, so that they come round again.
inline void findNextWord(driver::User& user, const Exercise& exercise) {
  const std::size_t next = (exercise.correctCount + exercise.wrongCount) % exercise.number_of_questions;
  WordSearch(user).tapOn(exercise.questionsArray.at(next).word);
}

inline const Player PLAYERS[] = {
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
    {107, findNextWord,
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

}  // namespace spelling
