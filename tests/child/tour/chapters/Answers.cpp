/*
 * Plays four worksheets to the end, first with right and then with wrong answers, and afterwards
 * tries special cases: a drag while typing, the words of a hint, and broken replies. Worksheet and
 * answer are template arguments of playAll, so each pair is a plain function that fits into a
 * Step. Steps build on the screen that the one before has left.
 */
#include "child/tour/Exercise.h"
#include "child/tour/Questions.h"
#include "common/tools/consts/PopupConsts.h"

// Every kind of question, answered rightly and wrongly.
namespace tour {

using visit::Visit;

namespace {

void open(Visit& visit, int worksheet) {
  visit.openWorksheet(worksheet);
  visit.awaitObject("CompreExitButton");
  visit.child().wait(1500);
  // Where this button is missing, the question is taken to be in view already.
  if (visit.sees("CompreShowQuestionButton")) visit.tap("CompreShowQuestionButton");
  visit.child().wait(1500);
}

template <int WORKSHEET, bool RIGHT>
void playAll(Visit& visit) {
  open(visit, WORKSHEET);
  while (!questionScreen().questions().isOnLastQuestion()) play(visit, RIGHT);
  // The loop stops when the last question comes up, not when it is answered: of five questions it
  // plays four. This call plays the fifth and goes on to the trophy.
  play(visit, RIGHT);
}

const std::vector<Step> STEPS = {
    {"Mia signs in", [](Visit& visit) { visit.signIn("mia", "otterhat"); }},
    {"Choices, cards, lists, lines and a typed answer are right", playAll<603, true>},
    {"And wrong", playAll<603, false>},
    {"Painted verbs, typed forms, words in gaps and choices in the text are right", playAll<703, true>},
    {"And wrong", playAll<703, false>},
    {"Single letters are right", playAll<708, true>},
    {"And wrong", playAll<708, false>},
    {"A word made of mixed letters is right", playAll<701, true>},
    {"And wrong", playAll<701, false>},
    {"Who drags the page while typing types on; a tap beside the field brings the Mark button",
     [](Visit& visit) {
       open(visit, 801);
       const double middle = visit.runtime().stage().stageWidth() / 2.0;
       visit.child().click({middle, 414});
       visit.child().wait(1000);
       visit.tap("key_c");
       // The drag falls between the first letter and the other two, so the answer is only marked
       // right if the keys still reach the field afterwards.
       visit.child().drag({middle, 200}, {middle, 120});
       visit.child().wait(500);
       for (const char* key : {"key_o", "key_w"}) visit.tap(key);
       visit.child().click({middle, 40});
       visit.child().wait(1000);
       mark(visit, true);
     }},
    {"The words of a hint can be heard",
     [](Visit& visit) {
       open(visit, 607);
       hearWord(visit, "paragraph.");
     }},
    {"What the school does not understand counts as wrong",
     [](Visit& visit) {
       open(visit, 601);
       // Set once the worksheet is open, so that only the marking is disturbed. The answer is
       // right, yet the verdict must be wrong.
       visit.rule("POST /fire/v1/questions", R"("malformed")");
       answer(visit, true);
       mark(visit, false);
       visit.dropRules();
     }},
    {"An exercise that can't be read is not opened",
     [](Visit& visit) {
       visit.rule("GET /fire/v1/exercises", R"({"reply":"{}"})");
       // Not by open, which would wait for the exit button of an exercise that is not to appear.
       visit.openWorksheet(601);
       visit.awaitText(common::PopupConsts::COMPRE_QUESTION_DATA_LOAD_ERROR);
     }},
    {"The child is back in the menu",
     [](Visit& visit) {
       visit.tap(OK);
       visit.awaitNoText(common::PopupConsts::COMPRE_QUESTION_DATA_LOAD_ERROR);
       visit.child().wait(2000);
     }},
};

}  // namespace

static const Entry entry({.name = "Answers", .steps = STEPS});

}  // namespace tour
