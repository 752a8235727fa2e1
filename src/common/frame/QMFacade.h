#pragma once

#include "common/frame/commands/StartupCommand.h"
#include "common/tools/consts/QMNotifications.h"
#include "mvc/Facade.h"

namespace common {

// Base of every core's facade, with the commands behind the notifications that all cores share.
class QMFacade : public mvc::Facade, public QMNotifications {
 public:
  using Facade::Facade;

  // Sends the core's own start-up notification with the lobby (its main object) as body.
  void startup(const stage::Ref<stage::Object>& lobby);
  const std::string& retrieveFacadeKey() const { return key(); }

 protected:
  // The commands that every core has. A subclass calls it first and then adds its own.
  void initializeController() override;

  // On that notification the core gets its first mediators, in the order in which they are named. To be
  // called in initializeController():
  //   registerStartup<ShopModule, ShopModuleJunctionMediator, ShopModuleMediator>(STARTUP);
  template <class Lobby, class... Mediators>
  void registerStartup(const char* notification) {
    startup_ = notification;
    registerCommand<StartupCommand<Lobby, Mediators...>>(notification);
  }

 private:
  std::string startup_;
};

}  // namespace common
