#include "common/widgets/buttons/RadioGroupManager.h"

#include "common/tools/ArrayTool.h"
#include "common/tools/QMLogger.h"
#include "common/tools/events/CustomEvent.h"

namespace common {

bool RadioGroupManager::registerItem(RadioGroupItemComponent* item) {
  if (ArrayTool::checkForMatch(item, items_)) return false;
  items_.push_back(item);
  item->radioButton().setRadioGroupCallback({this, &RadioGroupManager::radioButtonSelectedCallback});
  if (initialSelection_ == SELECTED_FIRST && items_.size() == 1) select(item->radioButton());
  return true;
}

bool RadioGroupManager::deregisterItem(RadioGroupItemComponent* item) {
  const auto found = std::find(items_.begin(), items_.end(), item);
  if (found == items_.end()) {
    QMLogger::warning("RadioButton does not exist in RadioGroup array to remove");
    return false;
  }
  item->radioButton().setRadioGroupCallback({});
  std::erase(selection_, &item->radioButton());
  items_.erase(found);
  return true;
}

void RadioGroupManager::radioButtonSelectedCallback(RadioButtonComponent& button) {
  button.dispatchEvent(CustomEvent(RADIO_BUTTON_SELECTED, &button));
  const bool isFull = static_cast<int>(selection_.size()) == selectionAmount_;
  if (button.selected()) {
    if (selectionAmount_ > 1) deselect(button);
  } else if (selectionAmount_ == 1 || !isFull) {
    if (isFull) deselect(*selection_.front());
    select(button);
  }
}

void RadioGroupManager::select(RadioButtonComponent& button) {
  selection_.push_back(&button);
  button.radioGroupSelectedCallback(true);
}

void RadioGroupManager::deselect(RadioButtonComponent& button) {
  std::erase(selection_, &button);
  button.radioGroupSelectedCallback(false);
}

std::vector<int> RadioGroupManager::selectedIndicies() const {
  std::vector<int> ids;
  for (const RadioButtonComponent* button : selection_) ids.push_back(button->selectionIndex);
  return ids;
}

void RadioGroupManager::setSelectedIndixes(const std::vector<int>& ids) {
  for (const auto& item : items_) {
    deselect(item->radioButton());
    if (ArrayTool::checkForMatch(item->id(), ids)) select(item->radioButton());
  }
}

void RadioGroupManager::setCorrectState(const std::vector<int>& ids) {
  for (const auto& item : items_)
    if (ArrayTool::checkForMatch(item->id(), ids)) item->correctState();
}

void RadioGroupManager::setIncorrectState(const std::vector<int>& ids) {
  for (const auto& item : items_)
    if (ArrayTool::checkForMatch(item->id(), ids)) item->incorrectState();
}

void RadioGroupManager::setDefaultState() {
  for (const auto& item : items_) item->defaultState();
}

}  // namespace common
