/*
 * Prepares a spelling exercise. loadData writes the texts and sound needs of the game into the
 * shared exercise record and takes the questions from the custom list there or, through
 * requestList, from the server. Both ways meet in takeQuestions, which drops what the game can't
 * ask, shuffles the rest, sets how many are asked and queues their sounds. A refused game, an
 * unknown subject or a list with nothing left ends in giveUp, which shows an error popup and
 * disposes of the proxy.
 */
#include "spelling/proxies/SpellingDataLoaderProxy.h"

#include "common/frame/QMFacade.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/records/requests/SpellingDataRequest.h"
#include "common/tools/MathTools.h"
#include "common/tools/QMLogger.h"
#include "common/tools/StringTool.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "common/tools/consts/SubjectConsts.h"
#include "spelling/games/SpellingShell.h"
#include "stage/values/Text.h"

namespace spelling {

using common::PopupConsts;
using common::QMFacade;
using common::SharedMasterExerciseVO;
using common::SpellingGameConsts;
using common::SubjectConsts;

namespace {

void takeGame(SharedMasterExerciseVO& exercise) {
  const int gameId = exercise.spellingGameId;
  exercise.spellingGameName = SpellingGameConsts::getGameName(gameId);
  exercise.instructions = SpellingGameConsts::getInstrText(gameId);
  exercise.infoText = SpellingGameConsts::getInfoText(gameId);
  exercise.description = SpellingGameConsts::getDescriptionText(gameId);
  exercise.requiredSounds = SpellingGameConsts::getRequiredSounds(gameId);
  exercise.hasSentenceSounds = exercise.requiredSounds != SpellingGameConsts::WORD_ONLY;
}

// A grid of letters has no room for longer ones, and these are hidden in it everywhere.
constexpr std::size_t LONGEST_HIDDEN_WORD = 20;
// The word is compared in lower case, so "A" and "I" are refused too. A length of 20 still passes,
// 21 does not.
bool canBeHidden(const common::SpellingQuestionObject& question) {
  const std::string word = stage::text::lowerCase(question.word);
  return word != "a" && word != "i" && stage::text::length(word) <= LONGEST_HIDDEN_WORD;
}

// What the game can't ask is left out. Where it asks for sentences, a word without one stands for itself.
void fitToGame(SpellingDataDecoder::Questions& questions, int gameId) {
  if (gameId == SpellingGameConsts::ID_WORD_FINDER)
    std::erase_if(questions, [](const auto& question) { return !canBeHidden(question); });
  if (gameId != SpellingGameConsts::ID_DICTATION && gameId != SpellingGameConsts::ID_SENTENCE_JUMBLE) return;
  for (common::SpellingQuestionObject& question : questions)
    if (!stage::text::hasLetterOrDigit(question.sentence)) {
      // In a dictation, "cat" with the sentence "..." gets "cat" as its sentence. The array has to
      // change along with it, because the choice of sounds reads the array and not the sentence.
      question.sentence = question.word;
      question.sentenceArray = common::StringTool::generateCleanWordsArray(question.word);
    }
}

// Every order has the same chance.
void shuffle(SpellingDataDecoder::Questions& questions) {
  // Place i takes one of the questions from i on, itself included: with five questions and i = 3
  // that is index 3 or 4. Places before i are settled and not touched again.
  for (std::size_t i = 0; i < questions.size(); ++i)
    std::swap(questions[i], questions[i + common::MathTools::randomIndex(questions.size() - i)]);
}

}  // namespace

void SpellingDataLoaderProxy::loadData() {
  SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  // A std::runtime_error from the lookups by game id ends the loading before any question is
  // taken.
  try {
    takeGame(exercise);
  } catch (const std::runtime_error&) {
    return giveUp();
  }
  if (exercise.custom_spelling().empty()) return requestList();
  takeQuestions(SpellingDataDecoder::parseQuestions(exercise.custom_spelling()));
  dispose();
}

void SpellingDataLoaderProxy::requestList() {
  const SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  const bool isCustomList = exercise.subject == SubjectConsts::CUSTOM_SPELLING;
  if (!isCustomList && exercise.subject != SubjectConsts::SPELLING) {
    common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                            stage::Record{{"sw", exercise.subject}});
    return giveUp();
  }
  // A reply without XML counts as an empty list, which takeQuestions answers with giveUp.
  const auto onLoaded = [this](const common::APIRequest& reply) {
    takeQuestions(SpellingDataDecoder::parseQuestions(reply.responseXML().value_or(stage::Xml())));
  };
  send(stage::make<common::SpellingDataRequest>(isCustomList, exercise.spellingListId),
       {.onSuccess = {this, onLoaded},
        .error = common::QMError("Error loading Spelling/Custom Spelling List"),
        .popupText = PopupConsts::EXERCISE_MENU_LOAD_QUESTIONS_DATA_ERROR});
}

void SpellingDataLoaderProxy::takeQuestions(SpellingDataDecoder::Questions questions) {
  SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  fitToGame(questions, exercise.spellingGameId);
  if (questions.empty()) return giveUp();
  shuffle(questions);
  // Has to follow the shuffle, which would undo it. Being stable, it leaves questions that compare
  // as equal in their shuffled order.
  if (exercise.spellingGameId == SpellingGameConsts::ID_FLOATING_WORDS_MOVING_ALPHABETICAL)
    std::stable_sort(questions.begin(), questions.end(), SpellingShell::sortOnWord);
  // The array keeps every question, and this number says how many of them, from the front, are
  // asked: 14 give 10, 6 give 6. Sounds are gathered for just these.
  exercise.number_of_questions = std::min(questions.size(), MOST_QUESTIONS);
  exercise.questionsArray = std::move(questions);

  const auto sounds = SpellingDataDecoder::parseSoundAssets(
      std::span(exercise.questionsArray).first(exercise.number_of_questions), exercise.spellingGameId);
  sendNotification(QMFacade::ADD_MULTIPLE_ASSETS_TO_LOAD_QUEUE, stage::List(sounds.begin(), sounds.end()));
  sendNotification(QMFacade::START_ASSET_LOAD_QUEUE);
}

void SpellingDataLoaderProxy::giveUp() {
  sendNotification(QMFacade::SHOW_ERROR_POPUP, PopupConsts::EXERCISE_MENU_LOAD_QUESTIONS_DATA_ERROR);
  dispose();
}

}  // namespace spelling
