/*
 * Answers whole worksheets twice, once rightly and once wrongly, after a single sign-in. One
 * template does the work for the worksheets, and each run opens its worksheet anew, so the wrong
 * answers don't build on the right ones.
 */
#include "tour/Exercise.h"
#include "tour/Questions.h"

// Every kind of question, answered rightly and wrongly.
namespace tour {

using visit::Visit;

namespace {

// Worksheet and outcome are template arguments, so each combination is a plain function that can
// stand in the list of steps without a capture.
template <int WORKSHEET, bool RIGHT>
void playAll(Visit& visit) {
  visit.openWorksheet(WORKSHEET);
  visit.awaitObject("CompreExitButton");
  visit.child().wait(1500);
  // Not every worksheet need show this button, so it is tapped only when it is there.
  if (visit.sees("CompreShowQuestionButton")) visit.tap("CompreShowQuestionButton");
  visit.child().wait(1500);
  while (!questionScreen().questions().isOnLastQuestion()) play(visit, RIGHT);
  // The loop stops on reaching the last question, before answering it. A worksheet with one
  // question is answered here alone.
  play(visit, RIGHT);
}

}  // namespace

static const Entry entry(
    {.name = "Answers",
     .steps = {
         {"Mia signs in", [](Visit& visit) { visit.signIn("mia", "otterhat"); }},
         {"Choices, cards, lists, lines and a typed answer are right", playAll<603, true>},
         {"And wrong", playAll<603, false>},
         {"Painted verbs, typed forms, words in gaps and choices in the text are right", playAll<703, true>},
         {"And wrong", playAll<703, false>},
         {"Single letters are right", playAll<708, true>},
         {"And wrong", playAll<708, false>},
         {"A word made of mixed letters is right", playAll<701, true>},
         {"And wrong", playAll<701, false>},
     }});

}  // namespace tour
