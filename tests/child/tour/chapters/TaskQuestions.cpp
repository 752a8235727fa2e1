#include "child/tour/Exercise.h"
#include "child/tour/Questions.h"

namespace tour {

using visit::Visit;

namespace {

const std::vector<Step> STEPS = {
    {"Tom's teacher wants the tasks first, in any order",
     [](Visit& visit) {
       visit.changeStudent("tom", R"({"lock_tasks":true,"lock_task_order":false})");
       visit.awaitObject("LoginMenuPopup.LoginButton");
       visit.child().wait(500);
       visit.logIn("tom", "wombatjam");
       visit.awaitText("The school play");
       visit.child().wait(2500);
     }},
    {"One of them has questions, too",
     [](Visit& visit) {
       visit.tapText("Reading week");
       visit.awaitText("How, When and Where");
       visit.child().wait(2500);
     }},
    {"They are answered as in the lessons",
     [](Visit& visit) {
       openExercise(visit, "How, When and Where");
       while (!questionScreen().questions().isOnLastQuestion()) play(visit, true);
       answer(visit, true);
     }},
    {"and bring the same trophy",
     [](Visit& visit) {
       mark(visit, true);
       goToResults(visit);
     }},
    {"The exercise counts for the task",
     [](Visit& visit) {
       visit.tap(QUIT_RESULTS);
       visit.awaitText("1/3");
       visit.child().wait(3000);
     }},
};

}  // namespace

static const Entry entry({.name = "TaskQuestions", .steps = STEPS});

}  // namespace tour
