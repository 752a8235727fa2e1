#pragma once

#include "common/widgets/buttons/RadioGroupItemComponent.h"

namespace common {

// Sees to it that so many choices of a group are selected at once and no more: of one choice the next one
// takes the place, of several each can be taken back.
class RadioGroupManager : public stage::Object {
 public:
  // A CustomEvent from a button that was clicked, with the button as body, before the selection changes.
  static constexpr const char* RADIO_BUTTON_SELECTED = "RADIO_BUTTON_SELECTED";

  enum InitialSelection { SELECTED_NONE, SELECTED_FIRST };

  explicit RadioGroupManager(InitialSelection initialSelection = SELECTED_NONE, int selectionAmount = 1)
      : initialSelection_(initialSelection), selectionAmount_(selectionAmount) {}

  // False when it is registered already, or not.
  bool registerItem(RadioGroupItemComponent* item);
  bool deregisterItem(RadioGroupItemComponent* item);

  // The ids of the items, the one selected first in front.
  std::vector<int> selectedIndicies() const;
  void setSelectedIndixes(const std::vector<int>& ids);

  // How items look, whatever is selected. Ids without an item are passed over.
  void setCorrectState(const std::vector<int>& ids);
  void setIncorrectState(const std::vector<int>& ids);
  void setDefaultState();

 private:
  void radioButtonSelectedCallback(RadioButtonComponent& button);
  void select(RadioButtonComponent& button);
  void deselect(RadioButtonComponent& button);

  InitialSelection initialSelection_;
  int selectionAmount_;
  std::vector<stage::Ref<RadioGroupItemComponent>> items_;
  std::vector<RadioButtonComponent*> selection_;
};

}  // namespace common
