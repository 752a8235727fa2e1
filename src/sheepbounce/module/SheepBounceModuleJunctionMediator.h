#pragma once

#include "arcade/module/ArcadeModuleJunctionMediator.h"

namespace sheepbounce {

class SheepBounceModuleJunctionMediator : public arcade::ArcadeModuleJunctionMediator {
 public:
  SheepBounceModuleJunctionMediator() : ArcadeModuleJunctionMediator("SheepBounceModuleJunctionMediator") {}
};

}  // namespace sheepbounce
