#pragma once

#include "arcade/screens/ArcadeMenuShell.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/text/FteInputTextComponent.h"

namespace arcade {

// The screen on which a game's secret codes are typed.
class SecretCodeShell : public ArcadeMenuShell {
 public:
  static constexpr const char* SHOW_EMPTY_CODE_POPUP = "SecretCodeShell.ShowEmptyCodePopup";
  static constexpr const char* SHOW_INVALID_CODE_POPUP = "SecretCodeShell.ShowInvalidCodePopup";
  static constexpr const char* SHOW_SUCCESS_CODE_POPUP = "SecretCodeShell.ShowSuccessCodePopup";  // its text
  static constexpr const char* REPORT_CODE_SUCCESS = "SecretCodeShell.ReportCodeSuccess";         // the code

  std::string_view viewName() const override { return common::ViewNamesConsts::ARCADE_SECRET_CODE_VIEW; }
  // From now on the computer's keys write into the field, without a tap on it.
  void enable() override;

 protected:
  void createComponents() override;
  void createSubmitBtn(stage::LibraryClass* asset);
  void onButtonClick(const std::string& buttonName) override;
  void defaultKeyboardReturnFunc() override { submit(); }
  void onInputTextDeselected(const common::InputTextEvent& event) override;

  // For games that reward some of their codes.
  virtual void unlockAccomplishment(const std::string& /*code*/) {}

 private:
  void createInput();
  void submit();

  stage::Ref<common::FteInputTextComponent> input_;
};

}  // namespace arcade
