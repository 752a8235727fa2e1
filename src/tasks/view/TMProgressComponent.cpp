/*
 * Draws a progress bar whose filling is uncovered by a mask, with one text for the count and one
 * for the bonus. The setup makes the art, the mask, the tween and the texts once. An update then
 * rescales the mask and rewrites the texts, so the setup has to come first.
 */
#include "tasks/view/TMProgressComponent.h"

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "tasks/module/TaskConsts.h"
#include "tasks/view/Writing.h"

namespace tasks {

using stage::Point;

namespace {

// In design units.
constexpr Point BAR_BACKING{0, 11};
constexpr Point FILL{2, 13};
constexpr Point CREDITS_CIRCLE{254, 0};
constexpr Point BONUS_TEXT{195, 12};
constexpr Point PROGRESS_TEXT{1, 41};
constexpr double BONUS_MARGIN = 2;

// In seconds.
constexpr double TWEEN_DUR = 2;
constexpr double TWEEN_DELAY = 0.3;

}  // namespace

void TMProgressComponent::setupProgressComponent(common::SpriteRipper* spriteRipper) {
  drawFrom(spriteRipper);
  createStaticSprite("TMProgressComponent.BarBacking", art("TMProgressBarBacking"), BAR_BACKING.x,
                     BAR_BACKING.y);
  const auto fill = createStaticSprite("TMProgressComponent.Fill", art("TMProgressFill"), FILL.x, FILL.y);
  createStaticSprite("TMProgressComponent.CreditsCircle", art("TMCreditsCircle"), CREDITS_CIRCLE.x,
                     CREDITS_CIRCLE.y);
  mask_ = stage::make<stage::Container>();
  // As large as the filling and drawn from its own origin, so that scaling it in x leaves the left
  // edge in place and moves only the right one.
  mask_->graphics().fillRectangle({0, 0, fill->width(), fill->height()}, 0);
  mask_->setPlace(fill->x(), fill->y());
  addChild(mask_);
  fill->setMask(mask_);
  growth_ = stage::make<stage::Tween>(this, mask_, TWEEN_DUR);
  growth_->setDelay(TWEEN_DELAY);
  growth_->setEasing(stage::easing::quinticOut);
  bonusText_ = createText("", BONUS_TEXT.x, BONUS_TEXT.y, writing(24));
  progressText_ = createText("", PROGRESS_TEXT.x, PROGRESS_TEXT.y, writing(16));
}

void TMProgressComponent::updateProgress(int doneExercises, int exercises) {
  mask_->setScaleX(0);
  // The cast keeps the fraction: 3 of 4 lets the mask grow to 0.75, where a division of whole
  // numbers would give 0.
  growth_->to("scaleX", double(doneExercises) / exercises);
  bonusText_->setText("+" + std::to_string(exercises * TaskConsts::TASK_COMPLETION_CREDIT_MULTIPLIER));
  // Measured once the new text is set. Its right edge stays at 254 - 2 = 252 design units, and a
  // longer number reaches further left.
  bonusText_->setX((CREDITS_CIRCLE.x - BONUS_MARGIN) * scaleAmount() - bonusText_->width());
  progressText_->setText(std::to_string(doneExercises) + "/" + std::to_string(exercises));
}

}  // namespace tasks
