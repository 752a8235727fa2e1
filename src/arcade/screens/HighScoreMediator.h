#pragma once

#include "arcade/screens/ArcadeMenuMediator.h"

namespace arcade {

// Has the leaderboard loaded for its screen. What is stored of the student may come after it.
class HighScoreMediator : public ArcadeMenuMediator {
 public:
  static constexpr const char* NAME = "HighScoreMediator";

  explicit HighScoreMediator(common::QMView* view);

  void onRegister() override;
  void clearMediatorData() override;

 protected:
  void handleReceivedUserData(const stage::Value& record) override;
};

}  // namespace arcade
