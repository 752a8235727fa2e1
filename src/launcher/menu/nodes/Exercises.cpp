#include "launcher/menu/nodes/Exercises.h"

#include "common/tools/QMLogger.h"
#include "common/tools/StringTool.h"
#include "common/tools/consts/SubjectConsts.h"

namespace launcher {

using common::QMLogger;
using common::SubjectConsts;

ExerciseLaunchInfoObject::ExerciseLaunchInfoObject(const stage::Value& exerciseRow)
    : subject(
          SubjectConsts::translateFromServerSubjectNameToAppSubjectName(exerciseRow.get("subject").text())),
      exerciseKey(exerciseRow.get("exercise_key").toText()) {
  if (SubjectConsts::isSpelling(subject)) {
    spellingGameId = exerciseRow.get("game_id").toInteger();
    spellingListId = exerciseRow.get("exe_id").toInteger();
  } else if (SubjectConsts::isOnQuestionServer(subject)) {
    compreResourceId = exerciseRow.get("exe_id").toText();
  } else if (subject == SubjectConsts::COMPRE || subject == SubjectConsts::GRAMMAR) {
    QMLogger::warning("Old " + subject + " is not available on the tablet");
  } else {
    QMLogger::error(common::QMError("Subject Not Found - ExerciseLaunchInfoObject"),
                    stage::Record{{"subject", subject}});
  }
}

ExerciseNode::ExerciseNode(const stage::Value& exerciseRow, DataMenuNode* parent, DataMenuNode* root)
    : DataMenuNode(exerciseRow.get("id").toText(), exerciseRow.get("name").text(), parent, root),
      exerciseLaunchInfo_(exerciseRow),
      exeID_(exerciseRow.get("exe_id").toText()) {}

void ExerciseNode::clearPopulatedData() {
  DataMenuNode::clearPopulatedData();
  exeID_.clear();
  exerciseLaunchInfo_.reset();
}

void QuartzExerciseNode::populateQuartzData(const stage::Value& metadata) {
  description_ = metadata.get("description").text();
  populatedFromQuartz_ = true;
  for (const QuartzListener& listener : std::exchange(quartzListeners_, {})) listener(*this);
}

void QuartzExerciseNode::waitTillQuartzIsPopulated(const QuartzListener& listener) {
  if (populatedFromQuartz_) return listener(*this);
  quartzListeners_.push_back(listener);
}

void QuartzExerciseNode::clearPopulatedData() {
  ExerciseNode::clearPopulatedData();
  populatedFromQuartz_ = false;
  description_.clear();
  quartzListeners_.clear();
}

void CompreExerciseNode::populateQuartzData(const stage::Value& metadata) {
  const stage::Value& extract = metadata.get("extract");
  image_ =
      common::StringTool::convertToLowerCaseAndRemovePunctuationFromStartAndEnd(extract.get("image").text());
  genre_ = extract.get("genre").text();
  QuartzExerciseNode::populateQuartzData(metadata);
}

}  // namespace launcher
