#include "comprehension/proxies/QuestionDataLoaderProxy.h"

#include "common/records/questions/CompreModuleVO.h"
#include "common/records/questions/QuestionsParser.h"
#include "common/records/requests/QuestionDataRequest.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/elements/Action.h"
#include "comprehension/module/CompreModuleFacade.h"

namespace comprehension {

using common::CompreModuleVO;

namespace {

void takeText(const stage::Value& text, const char* type) {
  CompreModuleVO& exercise = CompreModuleVO::getInstance();
  exercise.extractType = type;
  if (!text.isRecord()) return;
  if (const std::string& image = text.get("image").text(); !image.empty()) exercise.addImageReq(image);
  exercise.extract = text;
}

void takeExercise(const stage::Value& whole) {
  const stage::Value& lesson = whole.get("lesson");
  if (lesson.isRecord() && !lesson.members().empty())
    takeText(lesson, CompreModuleVO::TYPE_LESSON);
  else
    takeText(whole.get("extract"), CompreModuleVO::TYPE_EXTRACT);
  CompreModuleVO::getInstance().parsedQuestions = common::QuestionsParser::questions(whole.get("questions"));
}

void takeQuestion(const stage::Value& question) {
  common::Action::setAllowRandomColours(true);
  if (const auto parsed = common::QuestionsParser::question(question))
    CompreModuleVO::getInstance().parsedQuestions.push_back(parsed);
}

// The first that a reply has tells what it holds.
struct Kind {
  const char* key;
  void (*take)(const stage::Value& content);
};
constexpr Kind KINDS[] = {
    {"exercise", takeExercise},
    {"extract", [](const stage::Value& text) { takeText(text, CompreModuleVO::TYPE_EXTRACT); }},
    {"question", takeQuestion},
    {"lesson", [](const stage::Value& text) { takeText(text, CompreModuleVO::TYPE_LESSON); }},
};

}  // namespace

void QuestionDataLoaderProxy::loadQuestionData() {
  send(stage::make<common::QuestionDataRequest>(CompreModuleVO::getInstance().resourceID),
       {.onSuccess = {this, &QuestionDataLoaderProxy::onLoaded},
        .error = common::QMError("Error loading Question Data"),
        .popupText = common::PopupConsts::COMPRE_QUESTION_DATA_LOAD_ERROR});
}

void QuestionDataLoaderProxy::onLoaded(const common::APIRequest& reply) {
  const stage::Value json = reply.responseJSON();
  const auto kind =
      std::find_if(std::begin(KINDS), std::end(KINDS), [&](const Kind& each) { return json.has(each.key); });
  if (kind != std::end(KINDS)) kind->take(json.get(kind->key));

  const CompreModuleVO& exercise = CompreModuleVO::getInstance();
  if (exercise.parsedQuestions.empty() && exercise.extract.isNone())
    throw std::runtime_error("Invalid or malformed JSON data");
  sendNotification(CompreModuleFacade::QUESTION_DATA_LOADER_PROXY_COMPLETE);
}

}  // namespace comprehension
