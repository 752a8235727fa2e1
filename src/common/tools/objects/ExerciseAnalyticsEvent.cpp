/*
 * Fills and prints the record of one exercise event. The constructor translates the subject from
 * the app's name to the server's, whereas setSubject() stores its text unchanged, so each needs a
 * name from its own naming.
 */
#include "common/tools/objects/ExerciseAnalyticsEvent.h"

#include "common/tools/consts/SubjectConsts.h"

namespace common {

ExerciseAnalyticsEvent::ExerciseAnalyticsEvent(std::string scoreType, const std::string& subject,
                                               stage::Value exerciseType, std::string exeId,
                                               std::string timestamp, stage::Value finishResult)
    : scoreType_(std::move(scoreType)),
      subject_(SubjectConsts::translateFromAppSubjectNameToServerSubjectName(subject)),
      exerciseType_(std::move(exerciseType)),
      exeId_(std::move(exeId)),
      timestamp_(std::move(timestamp)),
      finishResult_(std::move(finishResult)) {}

// The subject appears under the server's name, as it is stored.
std::string ExerciseAnalyticsEvent::toString() const {
  return "ExerciseAnalyticsEvent [scoreType: " + scoreType_ + ", subject: " + subject_ +
         ", exerciseType: " + exerciseType_.toText() + ", exeId: " + exeId_ +
         ", finishResult: " + finishResult_.toText() + ", timestamp: " + timestamp_ + "]";
}

}  // namespace common
