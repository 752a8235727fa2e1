#pragma once

#include "arcade/module/ArcadeModuleMediator.h"
#include "blockstack/module/BlockStackModule.h"

namespace blockstack {

// Shows the popup at the end of a game, and passes on the wish for another one.
class BlockStackModuleMediator : public arcade::ArcadeModuleMediator {
 public:
  static constexpr const char* NAME = "BlockStackModuleMediator";

  explicit BlockStackModuleMediator(const stage::Ref<BlockStackModule>& module);

 protected:
  std::vector<Screen> screens() const override;
};

}  // namespace blockstack
