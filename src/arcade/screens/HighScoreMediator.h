#pragma once

#include "arcade/screens/ArcadeMenuMediator.h"

namespace arcade {

// Has the leaderboard loaded for its screen.
class HighScoreMediator : public ArcadeMenuMediator {
 public:
  static constexpr const char* NAME = "HighScoreMediator";

  explicit HighScoreMediator(common::QMView* view);

  void onRegister() override;
};

}  // namespace arcade
