#pragma once

#include <cmath>
#include <string>
#include <vector>

#include "common/tools/Singleton.h"
#include "common/tools/objects/CSWordObject.h"
#include "common/tools/objects/ExerciseAnalyticsEvent.h"
#include "common/tools/objects/ExerciseReportObject.h"
#include "common/tools/objects/SpellingQuestionObject.h"

namespace common {

// The exercise that is chosen, and how it goes. A menu writes the choice, the module adds the game's texts
// and plays it, and its report is made from here.
class SharedMasterExerciseVO : public Singleton<SharedMasterExerciseVO> {
 public:
  static constexpr int DEFAULT_NUM_OF_QUESTIONS = 10;
  static constexpr int MAX_NUM_OF_HINTS = 99;

  explicit SharedMasterExerciseVO(Token) {}

  // The choice
  std::string subject;
  // One of ExerciseConsts
  std::string scoreType;
  int spellingListId = 0;
  int spellingGameId = 0;
  std::string customSpellingListId;
  // The question server's exercise
  std::string compreResourceID;
  // Under which the server keeps the result
  std::string exercise_key;
  std::string lesson_plan_exercise_id;
  std::string task_id;

  // The student's own words; empty when the exercise has another list.
  const std::vector<stage::Ref<CSWordObject>>& custom_spelling() const { return customSpelling_; }
  // A list of CSWordObjects and records {word, sentence}, or none.
  void setCustom_spelling(const stage::Value& words);

  // The game
  std::string spellingGameName;
  std::string requiredSounds;
  std::string instructions;
  std::string infoText;
  std::string description;
  bool hasSentenceSounds = false;
  // What the toolbar offers
  bool enableWordButton = true;
  bool enableSentenceButton = true;
  bool displaySentencePopup = true;

  // The playing. There may be more questions than are asked.
  unsigned number_of_questions = DEFAULT_NUM_OF_QUESTIONS;
  std::vector<SpellingQuestionObject> questionsArray;
  int currentQuestionIndex = 0;
  int correctCount = 0;
  int wrongCount = 0;
  std::string currentCorrectAnswer;
  std::string currentSentence;
  double totalSeconds = std::nan("");
  // "mm:ss"
  std::string timeString;
  // When the exercise began, in ms since 1970; ties its usage records together.
  std::string exerciseAnalyticsTimeStamp;

  // The report: an entry for each question, to which wrong answers and hints are added.
  std::string reportHeader;
  // Drops the entries of an earlier play.
  void beginReport();
  void addReportOb(const std::string& correctAnswer);
  void wrongAnswer(const std::string& answer);
  void hintUsed();
  int numOfHintsUsed() const { return numOfHintsUsed_; }
  // The report then holds nothing but the wrong answers.
  void setToResponseOnlyMode() { responseOnly_ = true; }
  std::string generateReportStr() const;

  // For the statistics.
  stage::Ref<ExerciseAnalyticsEvent> analyticsEvent(const stage::Value& finishResult = {}) const;

  // To play the same exercise again.
  void clearExeData();
  // For the next exercise. What a menu writes anyway stays.
  void clearData();

  // For error reports.
  stage::Value getErrorObject() const;

 private:
  std::vector<stage::Ref<CSWordObject>> customSpelling_;
  std::vector<ExerciseReportObject> reportObjectAr_;
  bool responseOnly_ = false;
  int numOfHintsUsed_ = 0;
};

}  // namespace common
