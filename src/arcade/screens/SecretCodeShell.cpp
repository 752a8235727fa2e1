#include "arcade/screens/SecretCodeShell.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/consts/KeyboardConsts.h"
#include "stage/values/Text.h"

namespace arcade {

namespace {

constexpr const char* SUBMIT_BTN = "submitBtn";
constexpr stage::Point INPUT{178, 434};
constexpr double INPUT_WIDTH = 380;
constexpr double INPUT_HEIGHT = 88;
constexpr stage::Rectangle FIELD{168, 424, 400, 56};
constexpr std::uint32_t FIELD_COLOUR = 0xEEF3F6;
constexpr double FIELD_CORNER = 20;

}  // namespace

void SecretCodeShell::createComponents() {
  createTitle("Secret Code");
  write("Enter your Secret Code", 168, 377, 28, 420);
  createInput();
  createSubmitBtn(art("UiBtnSubmit"));
}

void SecretCodeShell::createInput() {
  const auto field = stage::make<common::QMComponent>();
  const double scale = scaleAmount();
  field->graphics().fillRounded({0, 0, FIELD.width * scale, FIELD.height * scale}, FIELD_CORNER * scale,
                                FIELD_CORNER * scale, FIELD_COLOUR);
  field->setPosition(placeOnGround(FIELD.x, FIELD.y));
  addComponent(field);

  input_ = stage::make<common::FteInputTextComponent>(1, INPUT_WIDTH, INPUT_HEIGHT, 30,
                                                      common::ColourConsts::ARCADE_UI_GREY, false,
                                                      common::FontConsts::CFF_MIKADO_BOLD);
  input_->setupKeyboardParameters(common::KeyboardConsts::RETURN_LABEL_ENTER);
  input_->setPosition(placeOnGround(INPUT.x, INPUT.y));
  addComponent(input_);
}

void SecretCodeShell::createSubmitBtn(stage::LibraryClass* asset) {
  if (!childNamed(SUBMIT_BTN)) createButton(SUBMIT_BTN, asset, 168, 493);
}

void SecretCodeShell::onButtonClick(const std::string& buttonName) {
  if (buttonName == SUBMIT_BTN) return submit();
  ArcadeMenuShell::onButtonClick(buttonName);
}

void SecretCodeShell::submit() {
  const std::string typed = stage::text::lowerCase(input_->text());
  if (typed.empty()) return sendEvent(SHOW_EMPTY_CODE_POPUP);
  for (const common::SecretCodeObject& known : codes_) {
    if (typed != known.code) continue;
    ArcadeSecretCodeVO::getInstance().enableCode(known.code);
    unlockAccomplishment(known.code);
    sendCustomEvent(SHOW_SUCCESS_CODE_POPUP, std::string(known.message) + " unlocked!");
    sendCustomEvent(REPORT_CODE_SUCCESS, known.code);
    return input_->deleteText();
  }
  sendEvent(SHOW_INVALID_CODE_POPUP);
}

}  // namespace arcade
