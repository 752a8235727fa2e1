#pragma once

#include "arcade/module/ArcadeModuleMediator.h"
#include "sheepbounce/module/SheepBounceModule.h"

namespace sheepbounce {

// Shows the popup at the end of a game, and passes on the wish for another one.
class SheepBounceModuleMediator : public arcade::ArcadeModuleMediator {
 public:
  static constexpr const char* NAME = "SheepBounceModuleMediator";

  explicit SheepBounceModuleMediator(const stage::Ref<SheepBounceModule>& module);

 protected:
  std::vector<Screen> screens() const override;
};

}  // namespace sheepbounce
