#pragma once

#include "common/tools/TimeTool.h"
#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "common/widgets/text/FteTextComponent.h"

namespace minigames {

// Lives, time and score of a minigame. The clock stands still while the toolbar is disabled.
class MiniGameToolbarComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* TOOLBAR_BACKGROUND_NAME = "toolbarBackgroundName";

  void setupMiniGameToolbar(common::SpriteRipper* spriteRipper);

  int score() const { return score_; }
  void setScore(int score);
  // Shown as 0 when there are fewer.
  void setCurrentLives(int lives);

  void startTimer();
  // For good.
  void stopTime();
  const common::TimeTool& time() const { return *time_; }

  void enableMe() override;
  void disableMe() override;
  void clearComponentData() override;

 private:
  stage::Ref<common::FteTextComponent> createValue(const char* text, double x);

  stage::Ref<common::FteTextComponent> currentLivesText_;
  stage::Ref<common::FteTextComponent> timeText_;
  stage::Ref<common::FteTextComponent> scoreText_;
  stage::Ref<common::TimeTool> time_;
  bool isTimed_ = false;
  int score_ = 0;
  int currentLives_ = 0;
};

}  // namespace minigames
