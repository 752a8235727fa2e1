/*
 * Supplies the shared exercise mediator with its names: the pipe messages for start data and exit,
 * the notification for received data, and the two requests meant for the launcher.
 */
#include "comprehension/module/CompreModuleJunctionMediator.h"

#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "comprehension/module/CompreModuleFacade.h"

namespace comprehension {

using F = CompreModuleFacade;
using P = common::PipeAwareModuleConsts;

CompreModuleJunctionMediator::CompreModuleJunctionMediator()
    : ExerciseJunctionMediator(
          "CompreModuleJunctionMediator",
          {P::S2M_COMPRE_MODULE_SEND_STARTUP_DATA, F::STARTUP_DATA_RECEIVED, P::M2S_EXIT_COMPRE_MODULE},
          {F::HIDE_TOOLBAR_MAIN, F::LOAD_EXERCISE_RESULTS_MODULE}) {}

}  // namespace comprehension
