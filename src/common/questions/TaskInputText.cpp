#include "common/questions/TaskInputText.h"

#include "common/widgets/pictures/StretchedArt.h"
#include "common/widgets/text/ComprehensionFonts.h"

namespace common {

namespace {

// In design units.
constexpr int HEIGHT = 260;
constexpr int LARGEST_FONT = 30;
constexpr int SMALLEST_FONT = 12;
constexpr int FONT_STEP = 2;
constexpr int BORDER_X = 25;
constexpr int BORDER_Y = 15;
// Of the page.
constexpr double SHARE_OF_WIDTH = 0.81;

}  // namespace

void TaskInputText::setupInputText(TextInputElement* element, SpriteRipper* spriteRipper) {
  setupQuestionComponent(element);
  element_ = element;
  const int width = static_cast<int>(SHARE_OF_WIDTH * unscaledWidth());
  inputText_ = stage::make<FteInputTextComponent>(0, width, HEIGHT, LARGEST_FONT, 0, false,
                                                  ComprehensionFonts::QUESTIONS);
  inputText_->setMultiLine(true);
  inputText_->createInputBackground(
      StretchedArt::ripInputBacking(spriteRipper, "InputFieldBackground", "InputFieldBackgroundSelected",
                                    width + 2 * BORDER_X, HEIGHT + 2 * BORDER_Y),
      spriteRipper, {-BORDER_X * scaleAmount(), -BORDER_Y * scaleAmount()});
  inputText_->setupKeyboardParameters({}, false);
  inputText_->addEventListener(FteInputTextComponent::JUST_POPULATED, this, [this] { onChanged(false); });
  inputText_->addEventListener(FteInputTextComponent::JUST_EMPTIED, this, [this] { onChanged(true); });
  inputText_->addEventListener(FteInputTextComponent::EVENT_INPUT_TEXT_LENGTH, this,
                               &TaskInputText::fitFontSize);
  addComponent(inputText_);
  // Its frame begins where the widget begins.
  inputText_->setY(BORDER_Y * scaleAmount());
  // With the question above it and the first lines of a long answer.
  keepInSight(inputText_, HEIGHT / 4);
}

void TaskInputText::onChanged(bool isEmpty) {
  if (locked()) return;
  setAnswered(!isEmpty);
  testIsReadyForMarking();
}

void TaskInputText::fitFontSize() {
  const auto fits = [&] { return inputText_->contentHeight() <= HEIGHT * scaleAmount(); };
  const auto change = [&](int step) { inputText_->setFontSize(inputText_->fontSize() + step); };
  const std::size_t length = inputText_->text().size();
  if (length < std::exchange(length_, length))
    while (fits() && inputText_->fontSize() < LARGEST_FONT) change(FONT_STEP);
  while (!fits() && inputText_->fontSize() > SMALLEST_FONT) change(-FONT_STEP);
}

void TaskInputText::retrieveUserData() {
  element_->userAnswer().setData(inputText_->text());
  element_->setState(ExerciseElementConstants::STATE_READY);
}

void TaskInputText::show(const IElementAnswer& answer) { inputText_->replaceText(answer.data().text()); }

}  // namespace common
