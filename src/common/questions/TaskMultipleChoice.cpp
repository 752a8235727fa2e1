#include "common/questions/TaskMultipleChoice.h"

#include "common/records/questions/TaskUserResponseObject.h"
#include "common/tools/events/CustomEvent.h"

namespace common {

void TaskMultipleChoice::setup(MultipleChoiceElement* element, SpriteRipper* spriteRipper,
                               std::string_view alignment) {
  setupQuestionComponent(element);
  element_ = element;
  group_->setupRadioGroupComponent(spriteRipper, element->values(), unscaledWidth(), unscaledHeight(),
                                   alignment);
  group_->addEventListener(RadioGroupManager::RADIO_BUTTON_SELECTED, this, &TaskMultipleChoice::onSelected);
  addComponent(group_);
}

void TaskMultipleChoice::onSelected(const stage::Event& event) {
  const auto* button = dynamic_cast<const RadioButtonComponent*>(event.target());
  const ArrayElementValue* chosen = button ? element_->getValueById(button->selectionIndex) : nullptr;
  if (!chosen) return;
  setAnswered(true);
  if (!isInPopup) return testIsReadyForMarking();
  const ArrayElementValue* right = element_->answer();
  sendCustomEvent(POPUP_TASK_COMPLETE,
                  stage::make<TaskUserResponseObject>(
                      "", chosen->value, right ? right->value : QuestionElements(), chosen == right));
}

void TaskMultipleChoice::retrieveUserData() {
  group_->mark();
  if (!group_->originalUserAnswerIndexes().empty())
    element_->userAnswer().setData(group_->originalUserAnswerIndexes().front());
  element_->setState(ExerciseElementConstants::STATE_READY);
}

}  // namespace common
