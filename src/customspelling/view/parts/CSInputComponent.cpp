#include "customspelling/view/parts/CSInputComponent.h"

#include "common/tools/consts/KeyboardConsts.h"

namespace customspelling {

using Backing = common::InputTextBackingComponent;

namespace {

constexpr int LETTER_SPACING = 1;
constexpr int WIDTH = 380;
constexpr int HEIGHT = 30;
constexpr int FONT_SIZE = 20;
constexpr int SMALLEST_FONT_SIZE = 9;

}  // namespace

CSInputComponent::CSInputComponent()
    : FteInputTextWithPromptComponent(LETTER_SPACING, WIDTH, HEIGHT, FONT_SIZE, 0, false,
                                      common::FontConsts::CFF_MIKADO_BOLD) {}

void CSInputComponent::setupInputComponent(common::SpriteRipper* spriteRipper, const Form& form,
                                           const std::string& prompt) {
  setName(form.title);
  spriteRipper->ripMovieClip(art(form.defaultClass), form.title + Backing::INPUT_TEXT_BACKING_DEFAULT);
  spriteRipper->ripMovieClip(art(form.focusClass), form.title + Backing::INPUT_TEXT_BACKING_FOCUS);
  createInputBackground(form.title, spriteRipper,
                        {form.backingOffset.x * scaleAmount(), form.backingOffset.y * scaleAmount()});
  setPromptStr(prompt);
  setupKeyboardParameters(common::KeyboardConsts::RETURN_LABEL_ENTER);
}

void CSInputComponent::addCharacter(const std::string& character, bool userInput) {
  if (shrinks_ && isEmpty() && fontSize() != FONT_SIZE) setFontSize(FONT_SIZE);
  const std::size_t length = writtenText().size();
  FteInputTextWithPromptComponent::addCharacter(character, userInput);
  while (shrinks_ && text().size() == length && character != " " && fontSize() > SMALLEST_FONT_SIZE) {
    setFontSize(fontSize() - 1);
    FteInputTextWithPromptComponent::addCharacter(character, userInput);
  }
}

}  // namespace customspelling
