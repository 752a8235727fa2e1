#pragma once

#include "common/tools/events/InputTextEvent.h"
#include "common/widgets/QMComponent.h"

namespace common {

// An input text that only keeps what it is told.
class InputTextDouble : public QMComponent, public IInputText {
 public:
  void selected() override { isSelected_ = true; }
  void unselected() override { isSelected_ = false; }
  bool isSelected() const override { return isSelected_; }
  void addCharacter(const std::string& character, bool) override { text += character; }
  void deleteSelected() override { text = text.substr(0, text.size() - 1); }
  double relativeYPos() const override { return y(); }
  void lockInputFocus() override { focusLocked = true; }
  void unlockInputFocus() override { focusLocked = false; }

  // As if it was tapped.
  void tap() { dispatchEvent(InputTextEvent(InputTextEvent::INPUT_TEXT_SELECTED, this)); }
  void leave() { dispatchEvent(InputTextEvent(InputTextEvent::INPUT_TEXT_DESELECTED, this)); }

  std::string text;
  bool focusLocked = false;

 private:
  bool isSelected_ = false;
};

}  // namespace common
