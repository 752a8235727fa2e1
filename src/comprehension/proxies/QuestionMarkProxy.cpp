#include "comprehension/proxies/QuestionMarkProxy.h"

#include "common/records/questions/CompreModuleVO.h"
#include "common/records/requests/QuestionMarkRequest.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/elements/ElementAnswers.h"
#include "comprehension/module/CompreModuleFacade.h"

namespace comprehension {

using common::CompreModuleVO;
using common::ExerciseElementConstants;
using common::QMLogger;
using F = CompreModuleFacade;

namespace {

bool isReady(const common::QuestionObject& question) {
  return question.state() == ExerciseElementConstants::STATE_READY;
}

// Inside a list an id stands bare.
stage::Value encodePart(const common::IElementAnswer& answer) {
  if (!dynamic_cast<const common::ArrayAnswer*>(&answer)) return answer.data();
  stage::Value parts = stage::Value::list();
  for (const stage::Value& part : answer.data().items())
    if (const auto* inner = part.as<common::IElementAnswer>()) parts.push(encodePart(*inner));
  return parts;
}

stage::Value encode(const common::IElementAnswer& answer) {
  if (dynamic_cast<const common::IdAnswer*>(&answer)) return stage::List{answer.data()};
  return encodePart(answer);
}

}  // namespace

void QuestionMarkProxy::markQuestion() {
  sendNotification(F::SHOW_MARKING_QUESTION_SPINNER);
  CompreModuleVO& exercise = CompreModuleVO::getInstance();
  const int seconds = exercise.totalSeconds() - exercise.lastTimerInterval;
  exercise.lastTimerInterval = exercise.totalSeconds();
  for (const auto& question : exercise.parsedQuestions)
    if (isReady(*question)) sendAnswers(question, seconds);
}

void QuestionMarkProxy::sendAnswers(const stage::Ref<common::QuestionObject>& question, int seconds) {
  stage::Value answers = stage::Value::list();
  for (const auto& element : question->elements) {
    const bool isRight = element->sourceAnswer().equals(element->userAnswer());
    element->setState(isRight ? ExerciseElementConstants::STATE_CORRECT
                              : ExerciseElementConstants::STATE_WRONG);
    answers.push(stage::Record{{"id", element->id()}, {"answer", encode(element->userAnswer())}});
  }
  const stage::Value& recordId = CompreModuleVO::getInstance().exerciseRecord.get("id");
  send(
      stage::make<common::QuestionMarkRequest>(
          question->id(), recordId.isNone() ? recordId : stage::Value(recordId.toText()), answers, seconds),
      {.onSuccess = {this, [this, question](const common::APIRequest& reply) { onMarked(*question, reply); }},
       .error = common::QMError("Error Marking Question"),
       .popupText = common::PopupConsts::COMPRE_MARK_QUESTION_ERROR,
       .retryText = common::PopupConsts::RESULT_NOT_SAVED_YET_ALERT,
       .onFailure = {this, [this] { sendNotification(F::HIDE_MARKING_QUESTION_SPINNER); }}});
}

void QuestionMarkProxy::onMarked(common::QuestionObject& question, const common::APIRequest& reply) {
  const stage::Value result = reply.responseJSON().get("result");
  if (result.isNone()) throw std::runtime_error("it holds no result");
  const bool isRight = result.toNumber() == 1;
  if (!isRight && result.toNumber() != 0)
    QMLogger::error(common::QMError("Formatting error in question answers"),
                    stage::Record{{"questionId", question.id()}});
  question.setState(isRight ? ExerciseElementConstants::STATE_CORRECT
                            : ExerciseElementConstants::STATE_WRONG);
  // One whose marking failed stays ready, and the marking without an end.
  const auto& questions = CompreModuleVO::getInstance().parsedQuestions;
  if (std::any_of(questions.begin(), questions.end(), [](const auto& each) { return isReady(*each); }))
    return;
  sendNotification(F::HIDE_MARKING_QUESTION_SPINNER);
  sendNotification(F::QUESTION_MARK_COMPLETE);
}

}  // namespace comprehension
