#pragma once

#include "arcade/module/ArcadeModuleJunctionMediator.h"

namespace penpen {

class PenpenModuleJunctionMediator : public arcade::ArcadeModuleJunctionMediator {
 public:
  PenpenModuleJunctionMediator() : ArcadeModuleJunctionMediator("PenpenModuleJunctionMediator") {}
};

}  // namespace penpen
