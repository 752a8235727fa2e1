#include "minigames/shell/MiniGameToolbarComponent.h"

namespace minigames {

using common::TimeTool;

void MiniGameToolbarComponent::setupMiniGameToolbar(common::SpriteRipper* spriteRipper) {
  spriteRipper->ripMovieClip(art(TOOLBAR_BACKGROUND_NAME), TOOLBAR_BACKGROUND_NAME);
  setupAnimatedSpriteComponent(spriteRipper, TOOLBAR_BACKGROUND_NAME);
  currentLivesText_ = createValue("0", 46);
  timeText_ = createValue("00:00", 121);
  scoreText_ = createValue("0", 295);
  time_ = stage::make<TimeTool>(0, 0, TimeTool::COUNT_UP, timeText_.get());
}

stage::Ref<common::FteTextComponent> MiniGameToolbarComponent::createValue(const char* text, double x) {
  return createText(text, x, 8, {.fontSize = 25, .fontColor = 0xFFEED0});
}

void MiniGameToolbarComponent::setScore(int score) {
  score_ = score;
  scoreText_->setText(std::to_string(score));
}

void MiniGameToolbarComponent::setCurrentLives(int lives) {
  lives = std::max(0, lives);
  if (lives == currentLives_) return;
  currentLives_ = lives;
  currentLivesText_->setText(std::to_string(lives));
}

void MiniGameToolbarComponent::startTimer() {
  isTimed_ = true;
  time_->start();
}

void MiniGameToolbarComponent::stopTime() {
  isTimed_ = false;
  time_->pause();
}

void MiniGameToolbarComponent::enableMe() {
  AnimatedSpriteComponent::enableMe();
  if (isTimed_) time_->resume();
}

void MiniGameToolbarComponent::disableMe() {
  AnimatedSpriteComponent::disableMe();
  if (time_) time_->pause();
}

void MiniGameToolbarComponent::clearComponentData() {
  AnimatedSpriteComponent::clearComponentData();
  if (time_) time_->clearData();
}

}  // namespace minigames
