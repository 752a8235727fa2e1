#pragma once

#include "common/records/questions/QuestionObject.h"
#include "common/tools/Singleton.h"
#include "common/tools/TimeTool.h"

namespace common {

// The exercise of questions that is being played: what the question server sent, how far the learner is, and
// the sizes that follow from the screen's shape.
class CompreModuleVO : public Singleton<CompreModuleVO> {
 public:
  static constexpr const char* TYPE_EXTRACT = "TYPE_EXTRACT";
  static constexpr const char* TYPE_LESSON = "TYPE_LESSON";

  explicit CompreModuleVO(Token) {}

  // For the next exercise. What names it stays: its id, the kind of its text, and whether it is a preview.
  void resetVO();

  std::string resourceID;
  // A preview leaves no record and no report.
  bool isPreview = false;

  // The reading text as it came; none when there is none.
  stage::Value extract;
  std::string extractType = TYPE_EXTRACT;
  std::vector<stage::Ref<QuestionObject>> parsedQuestions;
  // The server's record of this attempt.
  stage::Value exerciseRecord;

  // None when no question has that id.
  QuestionObject* getQuestionById(std::uint32_t id) const;
  int outOf() const { return static_cast<int>(parsedQuestions.size()); }
  int correctCount() const;
  bool allQuestionsMarked() const;
  // What the learner answered, and should have, question by question.
  std::string generateReportStr() const;

  // The clock of the exercise, which counts up.
  stage::Ref<TimeTool> timer;
  int totalSeconds() const { return timer ? timer->getNumOfSecondsElapsed() : 0; }
  // What the clock showed at the last marking.
  int lastTimerInterval = 0;

  // Names of the text's pictures.
  const std::vector<std::string>& imagesNeeded() const { return imagesNeeded_; }
  // A name that is there already is not added again.
  void addImageReq(const std::string& imageName);

  double compreArtworkRescale() const;
  // Of questions and answers, in design units.
  int questionFontSize() const;

 private:
  std::vector<std::string> imagesNeeded_;
};

}  // namespace common
