#pragma once

#include "arcade/play/GameMediator.h"

namespace sheepbounce {

// Counts each start of a game, and asks for the popup at its end.
class SheepBounceGameMediator : public arcade::GameMediator {
 public:
  static constexpr const char* NAME = "SheepBounceGameMediator";

  explicit SheepBounceGameMediator(common::QMView* view);

  void onRegister() override;
};

}  // namespace sheepbounce
