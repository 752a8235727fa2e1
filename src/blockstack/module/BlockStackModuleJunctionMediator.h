#pragma once

#include "arcade/module/ArcadeModuleJunctionMediator.h"

namespace blockstack {

class BlockStackModuleJunctionMediator : public arcade::ArcadeModuleJunctionMediator {
 public:
  BlockStackModuleJunctionMediator() : ArcadeModuleJunctionMediator("BlockStackModuleJunctionMediator") {}
};

}  // namespace blockstack
