#include "arcade/screens/SecretCodeShell.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/tools/consts/KeyboardConsts.h"
#include "stage/values/Text.h"

namespace arcade {

namespace {

constexpr const char* SUBMIT_BTN = "submitBtn";
constexpr stage::Point INPUT{178, 434};
constexpr double INPUT_WIDTH = 380;
constexpr double INPUT_HEIGHT = 88;
constexpr const char* FIELD = "SecretCodeShell.InputField";
constexpr stage::Rectangle FIELD_AROUND_INPUT{-12, -10, 400, 56};
constexpr double FIELD_CORNER = 20;
constexpr double FIELD_BORDER = 3;
constexpr std::uint32_t FIELD_COLOUR = 0xEEF3F6;

struct Look {
  const char* name;
  std::uint32_t border;
};
constexpr Look LOOKS[] = {
    {common::InputTextBackingComponent::INPUT_TEXT_BACKING_DEFAULT, 0xD3DEE5},
    {common::InputTextBackingComponent::INPUT_TEXT_BACKING_FOCUS, common::ColourConsts::ARCADE_UI_ORANGE}};

}  // namespace

void SecretCodeShell::createComponents() {
  createTitle("Secret Code");
  write("Enter your Secret Code", 168, 377, 28, 420);
  createInput();
  createSubmitBtn(art("UiBtnSubmit"));
}

void SecretCodeShell::createInput() {
  for (const Look& look : LOOKS) {
    const auto field = stage::make<stage::Container>();
    const stage::Rectangle outer{0, 0, FIELD_AROUND_INPUT.width, FIELD_AROUND_INPUT.height};
    const stage::Rectangle inner{FIELD_BORDER, FIELD_BORDER, outer.width - 2 * FIELD_BORDER,
                                 outer.height - 2 * FIELD_BORDER};
    field->graphics().fillRounded(outer, FIELD_CORNER, FIELD_CORNER, look.border);
    field->graphics().fillRounded(inner, FIELD_CORNER, FIELD_CORNER, FIELD_COLOUR);
    spriteRipper->ripInitMovieClip(field, std::string(FIELD) + look.name);
  }
  input_ = stage::make<common::FteInputTextComponent>(0, INPUT_WIDTH, INPUT_HEIGHT, 30,
                                                      common::ColourConsts::ARCADE_UI_GREY, false,
                                                      common::FontConsts::CFF_MIKADO_BOLD);
  input_->createInputBackground(FIELD, spriteRipper,
                                {FIELD_AROUND_INPUT.x * scaleAmount(), FIELD_AROUND_INPUT.y * scaleAmount()});
  input_->setupKeyboardParameters(common::KeyboardConsts::RETURN_LABEL_ENTER);
  input_->setPosition(placeOnGround(INPUT.x, INPUT.y));
  addComponent(input_);
}

void SecretCodeShell::enable() {
  ArcadeMenuShell::enable();
  typeInto(input_);
}

void SecretCodeShell::onInputTextDeselected(const common::InputTextEvent& event) {
  ArcadeMenuShell::onInputTextDeselected(event);
  typeInto(input_);
}

void SecretCodeShell::createSubmitBtn(stage::LibraryClass* asset) {
  if (!childNamed(SUBMIT_BTN)) createButton(SUBMIT_BTN, asset, 168, 493);
}

void SecretCodeShell::onButtonClick(const std::string& buttonName) {
  if (buttonName == SUBMIT_BTN) return submit();
  ArcadeMenuShell::onButtonClick(buttonName);
}

void SecretCodeShell::submit() {
  const std::string typed = stage::text::lowerCase(stage::text::trim(input_->text()));
  if (typed.empty()) return sendEvent(SHOW_EMPTY_CODE_POPUP);
  for (const common::SecretCodeObject& known : *game().secretCodes) {
    if (typed != known.code) continue;
    ArcadeSecretCodeVO::getInstance().enableCode(known.code);
    unlockAccomplishment(known.code);
    sendCustomEvent(SHOW_SUCCESS_CODE_POPUP, std::string(known.message) + " unlocked!");
    sendCustomEvent(REPORT_CODE_SUCCESS, known.code);
    hideKeyboard();
    return input_->deleteText();
  }
  sendEvent(SHOW_INVALID_CODE_POPUP);
}

}  // namespace arcade
