#include "common/frame/QMLauncherJunctionMediator.h"

#include "common/frame/QMFacade.h"
#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "mvc/pipes/TeeMerge.h"
#include "mvc/pipes/TeeSplit.h"

namespace common {

using P = PipeAwareModuleConsts;

QMLauncherJunctionMediator::QMLauncherJunctionMediator(std::string junctionMediatorName)
    : QMJunctionMediator(std::move(junctionMediatorName), P::SHELL_TO_MODULE_PIPE,
                         PipeRoute::LAUNCHER_TO_MODULE, PipeRoute::MODULE_TO_LAUNCHER) {
  on(QMFacade::MODULE_ADDED, [this](const stage::Value& added) {
    if (auto* module = dynamic_cast<mvc::PipeAware*>(added.as<stage::Object>())) connectModule(*module);
  });
  on(QMFacade::CLEAR_CUR_MODULE_DATA, [this] {
    sendMessageToModule(P::S2M_CLEAR_CUR_MODULE_DATA);
    disconnectModule();
  });
}

void QMLauncherJunctionMediator::connectModule(mvc::PipeAware& module) {
  const auto toModule = stage::make<mvc::TeeSplit>();
  const auto fromModule = stage::make<mvc::TeeMerge>();
  junction().registerPipe(P::SHELL_TO_MODULE_PIPE, mvc::Junction::Kind::OUTPUT, toModule);
  junction().registerPipe(P::MODULE_TO_SHELL_PIPE, mvc::Junction::Kind::INPUT, fromModule);
  junction().addPipeListener(P::MODULE_TO_SHELL_PIPE, {this, &QMLauncherJunctionMediator::handlePipeMessage});

  const auto outOfModule = stage::make<mvc::Pipe>();
  module.acceptOutputPipe(P::MODULE_TO_SHELL_PIPE, outOfModule);
  fromModule->connectInput(*outOfModule);
  const auto intoModule = stage::make<mvc::Pipe>();
  module.acceptInputPipe(P::SHELL_TO_MODULE_PIPE, intoModule);
  toModule->connect(intoModule);
}

}  // namespace common
