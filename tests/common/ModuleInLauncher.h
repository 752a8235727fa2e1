#pragma once

#include "child/driver/User.h"
#include "common/RunningApp.h"
#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "common/tools/QMLogger.h"
#include "mvc/Facade.h"
#include "mvc/pipes/PipeListener.h"

namespace common {

// A module on the stage with its pipes connected, as a launcher holds it. Tests of modules derive from it.
template <class Module, class ModuleFacade>
class ModuleInLauncher : public RunningApp {
 protected:
  explicit ModuleInLauncher(double width = 1024, double height = 768) : RunningApp(width, height) {
    QMLogger::setSendErrorReportCallback({module.get(), [this](const QMError& error, const stage::Value&) {
                                            errors.push_back(error.message);
                                          }});
    runtime.stage().addChild(module);
    const auto fromModule = stage::make<mvc::Pipe>();
    fromModule->connect(stage::make<mvc::PipeListener>(
        mvc::PipeListener::Handler(module.get(), [this](const mvc::PipeMessage& message) {
          messages.push_back(message.type);
          lastBody = message.body;
        })));
    module->acceptOutputPipe(PipeAwareModuleConsts::MODULE_TO_SHELL_PIPE, fromModule);
    module->acceptInputPipe(PipeAwareModuleConsts::SHELL_TO_MODULE_PIPE, toModule_);
  }
  ~ModuleInLauncher() override { mvc::Facade::removeCore(ModuleFacade::FACADE_KEY); }

  void tell(const char* message, const stage::Value& body = {}) {
    toModule_->write({.type = message, .body = body});
  }
  mvc::Facade& core() const { return *mvc::Facade::core(ModuleFacade::FACADE_KEY); }

  stage::Ref<Module> module = stage::make<Module>();
  driver::User user{runtime};
  // What the launcher was told, and the body of the last message.
  std::vector<std::string> messages;
  stage::Value lastBody;
  // What was reported.
  std::vector<std::string> errors;

 private:
  stage::Ref<mvc::Pipe> toModule_ = stage::make<mvc::Pipe>();
};

}  // namespace common
