#include "common/widgets/text/FteInputTextWithPromptComponent.h"

namespace common {

FteInputTextWithPromptComponent::FteInputTextWithPromptComponent(int letterSpacing, int unscaledMaxWidth,
                                                                 int unscaledMaxHeight, int fontSize,
                                                                 std::uint32_t fontColour, bool centreAligned,
                                                                 std::string_view fontName)
    : FteInputTextComponent(letterSpacing, unscaledMaxWidth, unscaledMaxHeight, fontSize, fontColour,
                            centreAligned, fontName),
      defaultFontColour_(fontColour) {}

void FteInputTextWithPromptComponent::setPasswordMode(bool passwordMode) {
  isPassword_ = passwordMode;
  FteInputTextComponent::setPasswordMode(passwordMode);
}

void FteInputTextWithPromptComponent::selected() {
  FteInputTextComponent::selected();
  hidePrompt();
}

void FteInputTextWithPromptComponent::unselected() {
  FteInputTextComponent::unselected();
  if (!promptStr_.empty() && text().empty()) showPrompt();
}

void FteInputTextWithPromptComponent::addCharacter(const std::string& character, bool userInput) {
  if (userInput) hidePrompt();
  FteInputTextComponent::addCharacter(character, userInput);
}

void FteInputTextWithPromptComponent::deleteSelected() {
  hidePrompt();
  FteInputTextComponent::deleteSelected();
}

void FteInputTextWithPromptComponent::resetAndSelect() {
  selectMe();
  clearForTyping();
}

void FteInputTextWithPromptComponent::resetButDontSelect() { showPrompt(); }

void FteInputTextWithPromptComponent::write(std::string_view text) {
  clearForTyping();
  addWord(text);
}

void FteInputTextWithPromptComponent::hidePrompt() {
  if (isPromptShown()) clearForTyping();
}

bool FteInputTextWithPromptComponent::isPromptShown() const {
  return !shownPrompt_.empty() && text() == shownPrompt_;
}

void FteInputTextWithPromptComponent::clearForTyping() {
  setColour(defaultFontColour_);
  FteInputTextComponent::setPasswordMode(isPassword_);
  shownPrompt_.clear();
  deleteText();
}

void FteInputTextWithPromptComponent::showPrompt() {
  deleteText();
  FteInputTextComponent::setPasswordMode(false);
  setColour(promptTextColour_);
  addWord(promptStr_);
  shownPrompt_ = text();
}

void FteInputTextWithPromptComponent::clearComponentData() {
  promptStr_.clear();
  FteInputTextComponent::clearComponentData();
}

}  // namespace common
