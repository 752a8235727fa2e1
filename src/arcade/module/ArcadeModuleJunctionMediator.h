#pragma once

#include "common/frame/QMModuleJunctionMediator.h"

namespace arcade {

// An arcade game's end of the pipes; the same for all of them but for the name.
class ArcadeModuleJunctionMediator : public common::QMModuleJunctionMediator {
 public:
  explicit ArcadeModuleJunctionMediator(std::string junctionMediatorName);

 protected:
  void exitModule() override;
};

}  // namespace arcade
