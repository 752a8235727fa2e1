#include "common/questions/QuestionTaskBase.h"

#include "common/records/questions/CompreModuleVO.h"
#include "common/widgets/text/FteInputTextComponent.h"

namespace common {

QuestionTaskBase::QuestionTaskBase(double unscaledWidth, double unscaledHeight)
    : unscaledWidth_(unscaledWidth),
      unscaledHeight_(unscaledHeight),
      fontSize_(CompreModuleVO::getInstance().questionFontSize()) {
  isAnimated = true;
}

void QuestionTaskBase::mark() {
  lockMe();
  disableMe();
  if (!std::exchange(marked_, true)) retrieveUserData();
}

void QuestionTaskBase::enableMe() {
  if (!locked()) QMComponent::enableMe();
}

std::optional<int> QuestionTaskBase::id() const {
  if (!element_) return {};
  return element_->id();
}

void QuestionTaskBase::keepInSight(FteInputTextComponent* field, double below) {
  addEventListener(stage::Event::ADDED_TO_STAGE, this, [this, field, below] {
    field->setSlidingRelativeYPosOverride(field->toStage({}).y + below * scaleAmount());
  });
}

}  // namespace common
