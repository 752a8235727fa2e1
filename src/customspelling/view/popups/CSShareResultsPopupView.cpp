/*
 * Shows the stored addresses as rows and lets the student add, delete, tick and send to them. The
 * popup starts out loading, which lasts as long as loadingText_ is set; populatePreviousEmails
 * ends it, and nothing can be added before. The addresses themselves live in CSModuleVO and their
 * rows in emails_ and rows_, so adding and deleting must change all of them together. Once
 * closePopup has set locked_, clicks, input and deletions are ignored.
 */
#include "customspelling/view/popups/CSShareResultsPopupView.h"

#include <algorithm>

#include "common/tools/StringTool.h"
#include "customspelling/records/CSConsts.h"
#include "customspelling/records/CSModuleVO.h"
#include "customspelling/view/parts/CSLabel.h"
#include "stage/values/Text.h"

namespace customspelling {

using common::StringTool;

namespace {

constexpr const char* INPUT = "CSShareResultsPopupView.InputText_SeqNameBase";
constexpr const char* CLOSE_BTN = "CSShareResultsPopupView.CloseBtn";
constexpr const char* ADD_EMAIL_BTN = "CSShareResultsPopupView.AddEmailBtn";
constexpr const char* SHARE_BTN = "CSShareResultsPopupView.ShareBtn";

// In design units.
constexpr double FONT_SIZE = 15;
constexpr double ROW_SPACING = 17;
// On the stage
constexpr double SLIDING_Y = 400;

}  // namespace

// The class handed in is ignored, as this popup has a backing of its own.
void CSShareResultsPopupView::createBacking(stage::LibraryClass*) {
  PopupShell::createBacking(art("CSShareResultsPopupBacking"));
}

void CSShareResultsPopupView::buildStage() {
  PopupShell::buildStage();
  createInput({INPUT, "CSShareResultsInput_Default", "CSShareResultsInput_FocusIn", {-18, -13}},
              CSConsts::SHARE_RESULTS_PROMPT, {58, 130});
  input()->setSlidingRelativeYPosOverride(SLIDING_Y);
  input()->shrinkToFit();
  createButton(CLOSE_BTN, art("CSPopupCloseBtn"), 580, 10);
  createButton(SHARE_BTN, art("CSShareBtn"), 40, 360);
  createButton(ADD_EMAIL_BTN, art("CSAddEmailBtn"), 442, 117);
  CSEmailComponent::ripArt(*spriteRipper);
  rows_ = stage::make<common::VBox>(ROW_SPACING);
  rows_->setPosition(placeOnGround(40, 192));
  addComponent(rows_);
  loadingText_ = createText("Loading...", 40, 194, writing(FONT_SIZE));
  // The rows send this event, not the popup, so removeEmail learns from the event's target which
  // row is meant.
  addEventListener(CSEmailComponent::REMOVE_ME, this, &CSShareResultsPopupView::removeEmail);
}

void CSShareResultsPopupView::onButtonClick(stage::Event& event) {
  const auto* button = dynamic_cast<const common::ButtonComponent*>(event.target());
  if (!button || locked_) return;
  if (button->name() == CLOSE_BTN) closePopup();
  if (button->name() == ADD_EMAIL_BTN) submitInput();
  if (button->name() == SHARE_BTN) shareResults();
}

// ---- The addresses

void CSShareResultsPopupView::populatePreviousEmails() {
  // A second answer stops here; otherwise each address would get a second row.
  if (!isLoading()) return;
  // Empties loadingText_ before the text is cleared away, so isLoading() is false from here on.
  clearSingleComponent(std::exchange(loadingText_, nullptr), true);
  for (const auto& address : CSModuleVO::getInstance().previousEmailsObj->emails())
    if (emails_.size() < CSConsts::MAX_EMAILS_TO_PERSIST) createEmailComponent(address);
  // The first address starts out ticked, so sharing can work without another click. With no
  // addresses there is nothing to tick.
  if (!emails_.empty()) emails_.front()->setSelected(true);
}

void CSShareResultsPopupView::createEmailComponent(const stage::Ref<CSEmailListObject>& address) {
  const auto row = stage::make<CSEmailComponent>();
  row->setupEmailComponent(spriteRipper, address);
  rows_->addComponent(row);
  emails_.push_back(row);
  row->enableMe();
}

// Checks the input and sends it on, but makes no row: that is left to addEmail when the address
// comes back. An untouched prompt counts as no input and gets no alert. Room is checked before the
// address itself, so with a full list even a misspelt address gets the message about room.
void CSShareResultsPopupView::submitInput() {
  if (locked_ || isLoading()) return;
  const std::string address = stage::text::lowerCase(input()->text());
  if (address == stage::text::lowerCase(input()->promptStr())) return;
  if (emails_.size() >= CSConsts::MAX_EMAILS_TO_PERSIST) return sendEvent(SHOW_NO_MORE_ROOM_POPUP);
  if (!StringTool::isValidEmail(address)) return sendEvent(SHOW_INVALID_EMAIL_POPUP);
  if (CSModuleVO::getInstance().previousEmailsObj->hasEmail(address))
    return sendEvent(SHOW_ALREADY_ADDED_POPUP);
  sendCustomEvent(ADD_EMAIL_ADDRESS, address);
}

void CSShareResultsPopupView::addEmail(const stage::Ref<CSEmailListObject>& address) {
  CSEmailObject& stored = *CSModuleVO::getInstance().previousEmailsObj;
  // Checked again, since the same address may have been stored between the request and its answer.
  if (isLoading() || stored.hasEmail(address->email())) return;
  stored.addEmail(address);
  createEmailComponent(address);
}

void CSShareResultsPopupView::removeEmail(const stage::Event& event) {
  // This reference keeps the row alive after emails_ and rows_ have let go of it, as its address
  // is still needed for the last event.
  const stage::Ref<CSEmailComponent> row = dynamic_cast<CSEmailComponent*>(event.target());
  if (locked_ || !row) return;
  CSModuleVO::getInstance().previousEmailsObj->deleteEmail(row->emailModel());
  // createEmailComponent puts a row into both emails_ and rows_, so it has to leave both.
  emails_.erase(std::find(emails_.begin(), emails_.end(), row));
  rows_->removeComponent(row);
  row->clearComponentData();
  sendCustomEvent(REMOVE_EMAIL_ADDRESS, row->emailModel().email());
}

// ---- Away

void CSShareResultsPopupView::shareResults() {
  if (emails_.empty()) return sendEvent(SHOW_NO_EMAILS_ADDED_POPUP);
  // Collects in row order: with the first and third of three rows ticked, the list holds two
  // addresses.
  stage::Value chosen = stage::Value::list();
  for (const auto& row : emails_)
    if (row->isSelected()) chosen.push(row->emailModel().email());
  if (chosen.items().empty()) return sendEvent(SHOW_NO_EMAILS_SELECTED_POPUP);
  // Must go out before closePopup, whose CLEAR_MEDIATOR makes the mediator clear its data.
  sendCustomEvent(SEND_EMAIL, chosen);
  closePopup();
}

void CSShareResultsPopupView::closePopup() {
  // Set before the event, so that a click during the closing does nothing more.
  locked_ = true;
  sendEvent(CLEAR_MEDIATOR);
}

}  // namespace customspelling
