#include "common/records/SharedMasterExerciseVO.h"

#include "common/tools/QMLogger.h"
#include "common/tools/consts/SubjectConsts.h"

namespace common {

namespace {

std::string joined(const std::vector<std::string>& answers, const char* ending) {
  std::string text;
  for (const std::string& answer : answers) text += answer + ending;
  return text;
}

std::string reportLine(const ExerciseReportObject& question) {
  const std::string& asked = question.correctAnswer;
  std::string line = "Asked for: " + asked + " ; Response: ";
  line += question.wrongAnswersAr.empty() ? asked : joined(question.wrongAnswersAr, ", ");
  if (question.hints > 0) line += " ; Hints used: " + asked + " x " + std::to_string(question.hints);
  return line + "\n";
}

}  // namespace

void SharedMasterExerciseVO::setCustom_spelling(const stage::Value& words) {
  customSpelling_.clear();
  for (const stage::Value& word : words.items()) {
    auto* made = word.as<CSWordObject>();
    customSpelling_.push_back(
        made ? stage::Ref<CSWordObject>(made)
             : stage::make<CSWordObject>(word.get("word").text(), word.get("sentence").text()));
  }
}

void SharedMasterExerciseVO::beginReport() {
  reportObjectAr_.clear();
  responseOnly_ = false;
}

void SharedMasterExerciseVO::addReportOb(const std::string& correctAnswer) {
  reportObjectAr_.push_back({.correctAnswer = correctAnswer, .wrongAnswersAr = {}});
}

void SharedMasterExerciseVO::wrongAnswer(const std::string& answer) {
  if (reportObjectAr_.empty())
    return QMLogger::warning("A wrong answer came before the first question: " + answer);
  reportObjectAr_.back().addWrongAnswer(answer);
}

void SharedMasterExerciseVO::hintUsed() {
  ++numOfHintsUsed_;
  if (!reportObjectAr_.empty()) reportObjectAr_.back().hintUsed();
}

std::string SharedMasterExerciseVO::generateReportStr() const {
  std::string report = reportHeader;
  for (const ExerciseReportObject& question : reportObjectAr_) {
    if (responseOnly_)
      report += joined(question.wrongAnswersAr, "\n");
    else if (question.hints > 0 || !question.wrongAnswersAr.empty())
      report += reportLine(question);
  }
  return report;
}

stage::Ref<ExerciseAnalyticsEvent> SharedMasterExerciseVO::analyticsEvent(
    const stage::Value& finishResult) const {
  const bool isSpelling = SubjectConsts::isSpelling(subject);
  const auto event = stage::make<ExerciseAnalyticsEvent>(
      scoreType, subject, isSpelling ? stage::Value(std::to_string(spellingGameId)) : stage::Value(),
      isSpelling ? std::to_string(spellingListId) : compreResourceID, exerciseAnalyticsTimeStamp,
      finishResult);
  if (!customSpelling_.empty()) {
    event->setSubject(SubjectConsts::DEX_STUDENT_SPELLING);
    event->setExeId(customSpellingListId);
  }
  return event;
}

void SharedMasterExerciseVO::clearExeData() {
  currentQuestionIndex = correctCount = wrongCount = 0;
  numOfHintsUsed_ = 0;
  currentCorrectAnswer.clear();
  currentSentence.clear();
}

void SharedMasterExerciseVO::clearData() {
  clearExeData();
  spellingListId = spellingGameId = -1;
  currentQuestionIndex = correctCount = wrongCount = -1;
  totalSeconds = -1;
  number_of_questions = DEFAULT_NUM_OF_QUESTIONS;
  hasSentenceSounds = false;
  for (std::string* text : {&spellingGameName, &requiredSounds, &instructions, &reportHeader}) text->clear();
  customSpelling_.clear();
  questionsArray.clear();
  beginReport();
}

stage::Value SharedMasterExerciseVO::getErrorObject() const {
  stage::Value words = stage::Value::list();
  for (const auto& word : customSpelling_) words.push(word);
  return stage::Record{{"spellingListId", spellingListId},
                       {"spellingGameId", spellingGameId},
                       {"spellingGameName", spellingGameName},
                       {"requiredSounds", requiredSounds},
                       {"customSpellingListId", customSpellingListId},
                       {"subject", subject},
                       {"number_of_questions", number_of_questions},
                       {"custom_spelling", stage::json::write(words)},
                       {"DEFAULT_NUM_OF_QUESTIONS", DEFAULT_NUM_OF_QUESTIONS},
                       {"MAX_NUM_OF_HINTS", MAX_NUM_OF_HINTS},
                       {"exercise_key", exercise_key},
                       {"compreResourceID", compreResourceID},
                       {"infoText", infoText},
                       {"lesson_plan_exercise_id", lesson_plan_exercise_id},
                       {"task_id", task_id},
                       {"scoreType", scoreType}};
}

}  // namespace common
