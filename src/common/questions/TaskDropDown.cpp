#include "common/questions/TaskDropDown.h"

#include "common/questions/AnswerMark.h"

namespace common {

void TaskDropDown::setupDropDown(const std::vector<stage::Ref<DropDownElement>>& elements,
                                 SpriteRipper* spriteRipper, double bottomLimit, stage::Container* page) {
  spriteRipper_ = spriteRipper;
  elements_ = elements;
  for (const auto& element : elements) {
    const DropDown::Size size = DropDown::measure(*element, fontSize(), unscaledWidth() / 2);
    size_ = {std::max(size_.width, size.width), std::max(size_.height, size.height)};
  }
  for (const auto& element : elements) {
    const auto dropDown = stage::make<DropDown>();
    dropDown->setupDropDown(spriteRipper, element, fontSize(), size_);
    dropDown->setRoom(bottomLimit, page);
    dropDown->addEventListener(ListItem::LISTITEM_SELECTED, this, &TaskDropDown::onSelected);
    dropDowns_.push_back(dropDown);
    parts_.push_back({element->tag(), dropDown});
  }
}

void TaskDropDown::onSelected() {
  setAnswered(
      std::all_of(dropDowns_.begin(), dropDowns_.end(), [](const auto& each) { return each->answered(); }));
  testIsReadyForMarking();
}

void TaskDropDown::retrieveUserData() {
  for (std::size_t i = 0; i < elements_.size(); ++i) {
    elements_[i]->userAnswer().setData(dropDowns_[i]->currentlySelectionIndex());
    elements_[i]->setState(ExerciseElementConstants::STATE_READY);
    dropDowns_[i]->lockMe();
    dropDowns_[i]->disableMe();
  }
}

void TaskDropDown::showCorrectAnswers() {
  for (std::size_t i = 0; i < elements_.size(); ++i) {
    dropDowns_[i]->showOption(elements_[i]->sourceAnswer());
    AnswerMark::hide(*dropDowns_[i]);
  }
}

void TaskDropDown::showUserAnswers() {
  for (std::size_t i = 0; i < elements_.size(); ++i) {
    const IElementAnswer& given = elements_[i]->userAnswer();
    dropDowns_[i]->showOption(given);
    AnswerMark::show(*dropDowns_[i], given.equals(elements_[i]->sourceAnswer()), spriteRipper_);
  }
}

void TaskDropDown::clearComponentData() {
  for (const auto& dropDown : dropDowns_) dropDown->clearComponentData();
  QuestionTaskBase::clearComponentData();
}

}  // namespace common
