#include "comprehension/exercise/NavAnswerDotNavigator.h"

#include "common/widgets/boxes/QMAlignment.h"
#include "stage/library/Library.h"

namespace comprehension {

using Reach = NavAnswerDot::Reach;

namespace {

constexpr const char* DOTS = "ComprePageDots";

}  // namespace

NavAnswerDotNavigator::NavAnswerDotNavigator(common::SpriteRipper* spriteRipper, int count, double spacing)
    : HBox(spacing) {
  applyStyle(common::QMAlignment::ALIGN_CENTRE_VERTICAL);
  spriteRipper->ripMovieClip(stage::Library::instance().find(DOTS), DOTS);
  for (int i = 0; i < count; ++i) {
    const auto dot = stage::make<NavAnswerDot>();
    dot->setupDot(spriteRipper, DOTS);
    dot->addEventListener(NavAnswerDot::EVENT_CLICKED, this, [this, i] { onClicked(i); });
    dots_.push_back(dot);
    addComponent(dot);
  }
  goToDotAt(0);
}

void NavAnswerDotNavigator::markDot(int index, bool correct) {
  dots_[index]->setMark(correct ? NavAnswerDot::Mark::CORRECT : NavAnswerDot::Mark::WRONG);
}

void NavAnswerDotNavigator::goToDotAt(int index) {
  if (index < 0 || index >= static_cast<int>(dots_.size())) return;
  current_ = index;
  progress_ = std::max(progress_, index);
  for (int i = 0; i <= progress_; ++i) dots_[i]->setReach(i == index ? Reach::CURRENT : Reach::REACHED);
}

void NavAnswerDotNavigator::onClicked(int index) {
  goToDotAt(index);
  sendEvent(EVENT_SELECTED);
}

}  // namespace comprehension
