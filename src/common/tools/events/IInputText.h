#pragma once

#include <string>

namespace common {

// A component that takes typed text: FteInputTextComponent.
class IInputText {
 public:
  // With its cursor, and without.
  virtual void selected() = 0;
  virtual void unselected() = 0;
  virtual bool isSelected() const = 0;

  // At the cursor. `userInputted` marks the text as typed by the user.
  virtual void addCharacter(const std::string& character, bool userInputted = false) = 0;
  // The selection, or else the character before the cursor.
  virtual void deleteSelected() = 0;

  // The height that the screen brings into sight while the on-screen keyboard is open.
  virtual double relativeYPos() const = 0;

 protected:
  ~IInputText() = default;
};

}  // namespace common
