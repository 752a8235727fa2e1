/*
 * Holds the parsed questions of an exercise, answers questions about their marks and writes a
 * plain-text report of them. generateReportStr() goes through the questions in order; for each,
 * the helpers turn its elements into words and set the given answers against the expected ones. It
 * also collects the names of needed images and gives layout values for narrow screens. resetVO()
 * empties it for the next exercise.
 */
#include "common/records/questions/CompreModuleVO.h"

#include "common/records/FlashVarsVO.h"
#include "common/tools/ArrayTool.h"
#include "common/tools/QMLogger.h"
#include "common/tools/elements/BlockElement.h"
#include "common/tools/elements/IValueArrayElement.h"
#include "common/tools/elements/LineBreakElement.h"
#include "common/tools/elements/WordElement.h"

namespace common {

namespace {

// Flattens elements to text, going down into blocks by calling itself. A place for an answer
// becomes a gap, and elements of other kinds leave no trace.
std::string words(const QuestionElements& elements) {
  std::string text;
  for (const auto& element : elements) {
    if (const auto* word = dynamic_cast<const WordElement*>(element.get()))
      text += word->text() + " ";
    else if (const auto* block = dynamic_cast<const BlockElement*>(element.get()))
      text += words(block->items());
    else if (dynamic_cast<const ReferenceElement*>(element.get()))
      text += "_____";
    else if (dynamic_cast<const LineBreakElement*>(element.get()))
      text += "\n";
  }
  return text;
}

std::string answerText(const ComponentElement& element, const stage::Value& answer) {
  const auto* choices = dynamic_cast<const IValueArrayElement*>(&element);
  if (!choices) return answer.text();
  // For an element with choices the answer is an id, which is looked up to show the choice's
  // words; an id without a choice gives "[ERROR]".
  if (!answer.isList()) {
    const ArrayElementValue* value = choices->getValueById(answer.toInteger());
    return value ? words(value->value) : "[ERROR]";
  }
  std::string text;
  // Several ids are resolved one by one and joined. Each word brings its own space, so "red" and
  // "blue" give "red blue ".
  for (const stage::Value& part : answer.items())
    if (const auto* id = part.as<IdAnswer>()) text += answerText(element, id->data());
  return text;
}

std::string report(const ComponentElement& element) {
  const std::string given = answerText(element, element.userAnswer().data()) + "\n";
  // A right answer takes one line, such as "Correct Response: 12"; a wrong one takes two,
  // "Expected: 12" and "Response: 15".
  if (element.userAnswer().equals(element.sourceAnswer())) return "Correct Response: " + given;
  return "Expected: " + answerText(element, element.sourceAnswer().data()) + "\nResponse: " + given;
}

std::string report(const QuestionObject& question) {
  std::string text;
  if (!question.strategy.empty()) text += question.strategy + "\n";
  if (!question.instruction.empty()) text += "Instruction: " + words(question.instruction) + "\n";
  // Replaces the body and the answers, but the strategy and instruction above it stay.
  if (question.overrideReport) return text + *question.overrideReport;
  text += words(question.body) + "\n---\n";
  for (const ComponentElement* element : question.getElementsInOrder()) text += report(*element);
  return text;
}

}  // namespace

void CompreModuleVO::resetVO() {
  // Cleared before the reference is let go, as others may still hold the timer.
  if (timer) timer->clearData();
  timer = nullptr;
  lastTimerInterval = 0;
  extract = exerciseRecord = {};
  parsedQuestions.clear();
  imagesNeeded_.clear();
}

// Gives null for an unknown id, so callers have to check.
QuestionObject* CompreModuleVO::getQuestionById(std::uint32_t id) const {
  for (const auto& question : parsedQuestions)
    if (question->id() == id) return question;
  return nullptr;
}

int CompreModuleVO::correctCount() const {
  return static_cast<int>(std::count_if(parsedQuestions.begin(), parsedQuestions.end(), [](const auto& each) {
    return each->state() == ExerciseElementConstants::STATE_CORRECT;
  }));
}

// Also true when there are no questions at all.
bool CompreModuleVO::allQuestionsMarked() const {
  return std::all_of(parsedQuestions.begin(), parsedQuestions.end(),
                     [](const auto& each) { return each->isMarked(); });
}

std::string CompreModuleVO::generateReportStr() const {
  std::string text;
  for (std::size_t i = 0; i < parsedQuestions.size(); ++i)
    text += "Q" + std::to_string(i + 1) + "\n" + report(*parsedQuestions[i]) + "\n";
  return text;
}

void CompreModuleVO::addImageReq(const std::string& imageName) {
  // Keeps each name once, in the order of the first request.
  if (ArrayTool::checkForMatch(imageName, imagesNeeded_))
    return QMLogger::info("image: " + imageName + " requested twice");
  imagesNeeded_.push_back(imageName);
}

double CompreModuleVO::compreArtworkRescale() const {
  return FlashVarsVO::getInstance().isSkinnyAspectRatio() ? 0.8 : 1;
}

int CompreModuleVO::questionFontSize() const {
  return FlashVarsVO::getInstance().isSkinnyAspectRatio() ? 18 : 22;
}

}  // namespace common
