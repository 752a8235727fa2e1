/*
 * Puts a named sprite on an answer as its mark, and finds it again by that name to remove it, so
 * no reference has to be kept.
 */
#include "common/questions/AnswerMark.h"

#include "common/questions/TaskPictures.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace common {

namespace {

constexpr const char* NAME = "answerMark";

}  // namespace

QMComponent& AnswerMark::show(QMComponent& answer, bool isCorrect, SpriteRipper* spriteRipper) {
  // Comes first, as the old and the new mark bear the same name.
  hide(answer);
  const auto mark = stage::make<StaticSpriteComponent>();
  mark->setupStaticSpriteComponent(spriteRipper,
                                   isCorrect ? TaskPictures::MARK_CORRECT : TaskPictures::MARK_INCORRECT);
  mark->setName(NAME);
  // Centred on the right edge: on an answer 200 wide, a mark of 30 starts at 185.
  mark->setPlace(answer.width() - mark->width() / 2, (answer.height() - mark->height()) / 2);
  // Beside a single letter there is no room for it.
  if (answer.width() < 2 * mark->width()) {
    mark->setScale(0.6);
    mark->setPlace(answer.width() - mark->width(), -mark->height() / 2);
  }
  answer.addChild(mark);
  return *mark;
}

void AnswerMark::hide(QMComponent& answer) { answer.removeChild(answer.childNamed(NAME)); }

}  // namespace common
