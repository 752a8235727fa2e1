#pragma once

#include "arcade/play/GameMediator.h"

namespace blockstack {

// Counts each start of a game, and asks for the popup at its end.
class BlockStackGameMediator : public arcade::GameMediator {
 public:
  static constexpr const char* NAME = "BlockStackGameMediator";

  explicit BlockStackGameMediator(common::QMView* view);

  void onRegister() override;
};

}  // namespace blockstack
