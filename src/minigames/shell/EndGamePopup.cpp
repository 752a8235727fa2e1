#include "minigames/shell/EndGamePopup.h"

#include "common/tools/QMLogger.h"
#include "common/widgets/text/FteTextComponent.h"

namespace minigames {

void EndGamePopup::setupEndGamePopup(stage::LibraryClass* achievement, const std::string& scoreText,
                                     const std::string& timeText, int level,
                                     const stage::Callback<>& onContinue) {
  if (level >= 0) showAchievement(achievement, level);
  createText("Score: " + scoreText, 330, 150, {.fontSize = 40});
  createText("Time: " + timeText, 330, 200, {.fontSize = 40});
  const auto continueBtn = createButton(CONTINUE_BTN_NAME, art(CONTINUE_BTN_NAME), 380, 300);
  continueBtn->addEventListener(common::ButtonComponent::CLICK, this, [onContinue] { onContinue(); });
  continueBtn->enableMe();
}

void EndGamePopup::showAchievement(stage::LibraryClass* achievement, int level) {
  const auto picture = createAnimatedSprite(END_GAME_GRAPHIC_NAME, achievement, 80, 150);
  picture->freezeAnim();
  const int last = std::max(0, picture->getTotalFrames() - 1);
  if (level > last) common::QMLogger::warning("There is no picture for level " + std::to_string(level));
  picture->overrideCurAnimFrame(std::min(level, last));
}

}  // namespace minigames
