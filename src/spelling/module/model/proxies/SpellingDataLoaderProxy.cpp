/*
 * Fills the shared exercise record with its game's texts and its questions, then queues the sounds
 * they need. The questions come from the words already in the record or, if there are none, from a
 * request to the server. Both ways meet in takeQuestions(), and a failure on either ends in the
 * same error popup.
 */
#include "spelling/module/model/proxies/SpellingDataLoaderProxy.h"

#include "common/api/SpellingDataRequest.h"
#include "common/consts/PopupConsts.h"
#include "common/consts/SpellingGameConsts.h"
#include "common/consts/SubjectConsts.h"
#include "common/core/QMFacade.h"
#include "common/specialmodel/SharedMasterExerciseVO.h"
#include "common/tools/MathTools.h"
#include "common/tools/QMLogger.h"

namespace spelling {

using common::PopupConsts;
using common::QMFacade;
using common::SharedMasterExerciseVO;
using common::SpellingGameConsts;
using common::SubjectConsts;

namespace {

// The record is filled field by field, so a lookup that throws leaves the earlier fields already
// changed; loadData() then gives up.
void takeGame(SharedMasterExerciseVO& exercise) {
  const int gameId = exercise.spellingGameId;
  exercise.spellingGameName = SpellingGameConsts::getGameName(gameId);
  exercise.instructions = SpellingGameConsts::getInstrText(gameId);
  exercise.infoText = SpellingGameConsts::getInfoText(gameId);
  exercise.description = SpellingGameConsts::getDescriptionText(gameId);
  exercise.requiredSounds = SpellingGameConsts::getRequiredSounds(gameId);
  // Matches parseSoundAssets(), which queues the words of the sentences for every game but a
  // WORD_ONLY one.
  exercise.hasSentenceSounds = exercise.requiredSounds != SpellingGameConsts::WORD_ONLY;
}

// Every order has the same chance.
void shuffle(SpellingDataDecoder::Questions& questions) {
  // Each place draws from the questions not yet placed, itself included. With three questions the
  // choices are 3, 2 and 1, which gives 6 orders.
  for (std::size_t i = 0; i < questions.size(); ++i)
    std::swap(questions[i], questions[i + common::MathTools::randomIndex(questions.size() - i)]);
}

}  // namespace

void SpellingDataLoaderProxy::loadData() {
  SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  try {
    takeGame(exercise);
  } catch (const std::runtime_error&) {
    return giveUp();
  }
  // Words that came with the record need no request.
  if (exercise.custom_spelling().empty()) return requestList();
  takeQuestions(SpellingDataDecoder::parseQuestions(exercise.custom_spelling()));
  dispose();
}

void SpellingDataLoaderProxy::requestList() {
  const SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  const bool isCustomList = exercise.subject == SubjectConsts::CUSTOM_SPELLING;
  // Any other subject has no list to ask for, so it is logged and ends like a failed load.
  if (!isCustomList && exercise.subject != SubjectConsts::SPELLING) {
    common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                            stage::Record{{"sw", exercise.subject}});
    return giveUp();
  }
  // A reply without XML becomes an empty document, which yields no questions and so reaches
  // giveUp() through takeQuestions().
  const auto onLoaded = [this](const common::APIRequest& reply) {
    takeQuestions(SpellingDataDecoder::parseQuestions(reply.responseXML().value_or(stage::Xml())));
  };
  send(stage::make<common::SpellingDataRequest>(isCustomList, exercise.spellingListId),
       {.onSuccess = {this, onLoaded},
        .error = common::QMError("Error loading Spelling/Custom Spelling List"),
        .popupText = PopupConsts::EXERCISE_MENU_LOAD_QUESTIONS_DATA_ERROR});
}

void SpellingDataLoaderProxy::takeQuestions(SpellingDataDecoder::Questions questions) {
  if (questions.empty()) return giveUp();
  shuffle(questions);
  SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  // The size must be read before the move below empties the list. Only the count is capped: the
  // array keeps all questions, and sounds are queued for all of them.
  exercise.number_of_questions = std::min(questions.size(), MOST_QUESTIONS);
  exercise.questionsArray = std::move(questions);

  const auto sounds = SpellingDataDecoder::parseSoundAssets(exercise.questionsArray, exercise.spellingGameId);
  sendNotification(QMFacade::ADD_MULTIPLE_ASSETS_TO_LOAD_QUEUE, stage::List(sounds.begin(), sounds.end()));
  sendNotification(QMFacade::START_ASSET_LOAD_QUEUE);
}

void SpellingDataLoaderProxy::giveUp() {
  sendNotification(QMFacade::SHOW_ERROR_POPUP, PopupConsts::EXERCISE_MENU_LOAD_QUESTIONS_DATA_ERROR);
  dispose();
}

}  // namespace spelling
