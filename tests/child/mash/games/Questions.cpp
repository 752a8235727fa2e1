#include "child/tour/Questions.h"

#include "child/mash/Game.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/consts/SubjectConsts.h"

namespace mash {

namespace {

using common::SharedMasterExerciseVO;
using common::SubjectConsts;
using visit::Visit;

struct Worksheet {
  const char* name;
  const char* subject;
  int id;
};

bool isOpen(Visit& visit, const Worksheet& worksheet) {
  const std::string module = visit.module();
  return (module == "CompreModule" || module == "ExerciseResultsModule") &&
         SharedMasterExerciseVO::getInstance().subject == worksheet.subject;
}

bool press(Visit& visit, std::initializer_list<const char*> buttons) {
  for (const char* button : buttons) {
    if (!visit.sees(button)) continue;
    visit.child().click(button);
    return true;
  }
  return false;
}

// A question that is marked already is left; one of the two ways may be closed.
void answer(Visit& visit, bool isRight) {
  const bool isAsked = visit.sees("CompreExitButton") && tour::questionScreen().questions().getCurQuestion();
  if (!isAsked || press(visit, {"CompreShowQuestionButton", "CompreShowResultBtn", "CompreNextAnswerBtn"}))
    return;
  try {
    tour::play(visit, isRight);
  } catch (const std::exception&) {
    press(visit, {"CompreForwardBtn"});
    visit.child().wait(500);
    press(visit, {"CompreResultBtn"});
  }
}

GameEntry enter(const Worksheet& worksheet) {
  return GameEntry(
      {.name = worksheet.name,
       .open = [worksheet](Visit& visit) { visit.openWorksheet(worksheet.id, worksheet.subject); },
       .isOpen = [worksheet](Visit& visit) { return isOpen(visit, worksheet); },
       .move = [](Visit& visit) { answer(visit, true); },
       .mistake = [](Visit& visit) { answer(visit, false); }});
}

const GameEntry entries[] = {enter({"grammar", SubjectConsts::GRAMMAR_QUARTZ, 702}),
                             enter({"reading", SubjectConsts::COMPRE_QUARTZ, 601})};

}  // namespace

}  // namespace mash
