#pragma once

#include "arcade/play/GameMediator.h"

namespace turtleknock {

// Counts each start of a level. When a round is over it locks the controls and asks for the popup.
class TurtleKnockGameMediator : public arcade::GameMediator {
 public:
  static constexpr const char* NAME = "TurtleKnockGameMediator";

  explicit TurtleKnockGameMediator(common::QMView* view);

  void onRegister() override;
};

}  // namespace turtleknock
