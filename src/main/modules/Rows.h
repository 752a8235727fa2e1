#pragma once

#include "common/frame/ModuleRow.h"
#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "launcher/App1LauncherFacade.h"

namespace app {

using F = launcher::App1LauncherFacade;
using P = common::PipeAwareModuleConsts;
using Row = common::ModuleRow;

// One for each module, in the file of its name.
Row blockStack();
Row books();
Row comprehension();
Row customSpelling();
Row exerciseResults();
Row koalaLaunch();
Row minigames();
Row penpen();
Row prizeWheel();
Row sheepBounce();
Row shop();
Row spelling();
Row tasks();
Row turtleKnock();

template <class Module>
stage::Ref<common::QMModule> create() {
  return stage::make<Module>();
}

}  // namespace app
