#pragma once

#include "mvc/Command.h"
#include "mvc/Facade.h"

namespace common {

// A core's first command: registers its first mediators, in the order in which its facade names them by
// registerStartup(). The body of the notification is the core's lobby; it goes to those mediators that take
// one.
template <class Lobby, class... Mediators>
class StartupCommand : public mvc::Command {
 public:
  void execute(const mvc::Notification& notification) override {
    const stage::Ref<Lobby> lobby = notification.body.as<Lobby>();
    (facade()->registerMediator(make<Mediators>(lobby)), ...);
  }

 private:
  template <class Mediator>
  static stage::Ref<Mediator> make(const stage::Ref<Lobby>& lobby) {
    if constexpr (requires { new Mediator(lobby); })
      return stage::make<Mediator>(lobby);
    else
      return stage::make<Mediator>();
  }
};

}  // namespace common
