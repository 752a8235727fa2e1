#include "comprehension/exercise/NavScore.h"

#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace comprehension {

namespace {

// In pixels.
constexpr stage::Point RIGHT{5, 5};
constexpr stage::Point WRONG{55, 5};

}  // namespace

void NavScore::setupNavAnswers(common::SpriteRipper* spriteRipper) {
  drawFrom(spriteRipper);
  createStaticSprite(NAV_ANSWERS_BG);
  right_.text = createText("0", 0, 0);
  right_.text->setPosition(RIGHT);
  wrong_.text = createText("0", 0, 0);
  wrong_.text->setPosition(WRONG);
}

void NavScore::addScore(bool correct) {
  Count& count = correct ? right_ : wrong_;
  count.text->setText(std::to_string(++count.number));
}

}  // namespace comprehension
