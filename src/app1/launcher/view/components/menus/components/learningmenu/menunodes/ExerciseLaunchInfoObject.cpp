/*
 * Reads from an exercise's row what is needed to start it. The server's subject name is translated
 * first, since the translated name decides which ids are read; the others keep their defaults.
 */
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/ExerciseLaunchInfoObject.h"

#include "common/consts/SubjectConsts.h"
#include "common/tools/QMLogger.h"

namespace launcher {

using common::QMLogger;
using common::SubjectConsts;

ExerciseLaunchInfoObject::ExerciseLaunchInfoObject(const stage::Value& exerciseRow)
    : subject(
          SubjectConsts::translateFromServerSubjectNameToAppSubjectName(exerciseRow.get("subject").text())),
      exerciseKey(exerciseRow.get("exercise_key").toText()) {
  if (subject == SubjectConsts::SPELLING || subject == SubjectConsts::CUSTOM_SPELLING) {
    spellingGameId = exerciseRow.get("game_id").toInteger();
    // The same field, exe_id, is a number for spelling lists and a text for the Quartz subjects
    // below.
    spellingListId = exerciseRow.get("exe_id").toInteger();
  } else if (subject == SubjectConsts::COMPRE_QUARTZ || subject == SubjectConsts::GRAMMAR_QUARTZ ||
             subject == SubjectConsts::WRITING_QUARTZ) {
    compreResourceId = exerciseRow.get("exe_id").toText();
  } else if (subject == SubjectConsts::COMPRE || subject == SubjectConsts::GRAMMAR) {
    // Here and for an unknown subject the object is still made, with subject and key but no ids.
    QMLogger::warning("Old " + subject + " is not available on the tablet");
  } else {
    QMLogger::error(common::QMError("Subject Not Found - ExerciseLaunchInfoObject"),
                    stage::Record{{"subject", subject}});
  }
}

}  // namespace launcher
