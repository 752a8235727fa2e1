/*
 * Gives the koala module its own set of the arcade's mediators, adding names and one screen but no
 * behaviour. The module mediator links the arcade's game view to KoalaLaunchGameMediator.
 */
#pragma once

#include "arcade/module/ArcadeModuleJunctionMediator.h"
#include "arcade/module/ArcadeModuleMediator.h"
#include "arcade/play/GameMediator.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "koalalaunch/module/KoalaLaunchModule.h"

namespace koalalaunch {

// The arcade's mediators, under names of their own.

class KoalaLaunchModuleJunctionMediator : public arcade::ArcadeModuleJunctionMediator {
 public:
  KoalaLaunchModuleJunctionMediator() : ArcadeModuleJunctionMediator("KoalaLaunchModuleJunctionMediator") {}
};

class KoalaLaunchGameMediator : public arcade::GameMediator {
 public:
  // Handed to the base class as this mediator's name, in place of one shared with the other games.
  static constexpr const char* NAME = "KoalaLaunchGameMediator";

  explicit KoalaLaunchGameMediator(common::QMView* view) : GameMediator(view, NAME) {}
};

class KoalaLaunchModuleMediator : public arcade::ArcadeModuleMediator {
 public:
  static constexpr const char* NAME = "KoalaLaunchModuleMediator";

  // The list pairs a view name with the mediator type for it; a further screen with a mediator
  // needs its own entry here.
  explicit KoalaLaunchModuleMediator(const stage::Ref<KoalaLaunchModule>& module)
      : ArcadeModuleMediator(NAME, module,
                             {screen<KoalaLaunchGameMediator>(common::ViewNamesConsts::ARCADE_GAME_VIEW)}) {}
};

}  // namespace koalalaunch
