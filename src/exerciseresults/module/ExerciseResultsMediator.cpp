#include "exerciseresults/module/ExerciseResultsMediator.h"

#include "common/events/ExerciseEvent.h"
#include "exerciseresults/module/ExerciseResultsModuleFacade.h"

namespace exerciseresults {

using F = ExerciseResultsModuleFacade;
using common::ExerciseEvent;

namespace {

struct WayOn {
  const char* event;
  const char* notification;
};

constexpr WayOn WAYS_ON[] = {
    {ExerciseEvent::RESULT_QUIT_EXERCISE, F::EXIT_MODULE},
    {ExerciseEvent::RESULT_REPEAT_EXERCISE, F::REPEAT_EXERCISE},
    {ExerciseEvent::RESULT_PRIZE_WHEEL, F::LOAD_PRIZE_WHEEL_MODULE},
};

}  // namespace

void ExerciseResultsMediator::onRegister() {
  QMMediator::onRegister();
  auto* screen = view<ExerciseResultsShell>();
  for (const WayOn& way : WAYS_ON)
    screen->addEventListener(way.event, {this, [this, way] { sendNotification(way.notification); }});
  screen->setup();
}

}  // namespace exerciseresults
