#include "customspelling/view/popups/CSEditListNamePopupView.h"

#include "common/tools/QMLogger.h"
#include "common/tools/StringTool.h"
#include "customspelling/records/CSConsts.h"
#include "customspelling/records/CSModuleVO.h"

namespace customspelling {

namespace {

constexpr const char* INPUT = "CSEditListNamePopupView.InputText_SeqNameBase";
constexpr const char* CLOSE_BTN = "CSEditListNamePopupView.CloseBtn";
constexpr const char* CREATE_BTN = "CSEditListNamePopupView.CreateBtn";

// On the stage, in design units.
constexpr double SLIDING_Y = 400;

}  // namespace

void CSEditListNamePopupView::createBacking(stage::LibraryClass*) {
  PopupShell::createBacking(art("CSEditListPopupBacking"));
}

void CSEditListNamePopupView::buildStage() {
  PopupShell::buildStage();
  const std::string& name = CSModuleVO::getInstance().currentListObj->name();
  createInput({INPUT, "CSEditListNameInput_Default", "CSEditListNameInput_FocusIn", {-18, -13}},
              common::StringTool::isStringNullOrJustWhiteSpace(name) ? CSConsts::UNTITLED_LIST : name,
              {70, 131});
  input()->setCharLimit(CSConsts::MAX_LIST_NAME_CHARS);
  input()->setSlidingRelativeYPosOverride(SLIDING_Y);
  createButton(CLOSE_BTN, art("CSPopupCloseBtn"), 595, 10);
  createButton(CREATE_BTN, art("CSCreateBtn"), 454, 119);
}

void CSEditListNamePopupView::onButtonClick(stage::Event& event) {
  const auto* button = dynamic_cast<const common::ButtonComponent*>(event.target());
  if (button && button->name() == CREATE_BTN) return submitInput();
  if (button && button->name() == CLOSE_BTN) return closePopup();
  common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                          stage::Record{{"sw", event.target()->toString()}});
}

void CSEditListNamePopupView::submitInput() {
  if (locked_) return;
  // An untouched field says its prompt, which is the present name.
  const std::string name = input()->text();
  if (name.empty()) return;
  enteredListName_ = name;
  locked_ = true;
  sendEvent(SAVE_LIST_NAME);
}

void CSEditListNamePopupView::unlock() {
  locked_ = false;
  selectInput();
}

void CSEditListNamePopupView::closePopup() {
  if (std::exchange(locked_, true)) return;
  sendEvent(CLEAR_MEDIATOR);
}

}  // namespace customspelling
