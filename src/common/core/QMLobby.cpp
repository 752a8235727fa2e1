/*
 * Prepares the stage for a launcher or a module and keeps its current view and its popup in two
 * layers. When the lobby reaches the stage, it sets the stage up and calls setupFacade();
 * createHolders() must have run before a view or popup is shown. The lobby speaks to its mediator
 * through events that carry its name, and a table turns the popup's clicks into such events.
 */
#include "common/core/QMLobby.h"

#include "common/events/CustomEvent.h"
#include "common/events/PopupEvent.h"
#include "common/tools/QMLogger.h"
#include "stage/display/Stage.h"

namespace common {

namespace {

// Pairs a popup's event with the lobby's event for it. The table is used both to add the listeners
// and to translate a click, so a new button needs one row here.
struct Answer {
  const char* popupEvent;
  const char* lobbyEvent;
};

constexpr Answer ANSWERS[] = {
    {PopupEvent::OK_CLICK, QMLobby::POPUP_OK_CLICK},
    {PopupEvent::YES_CLICK, QMLobby::POPUP_YES_CLICK},
    {PopupEvent::NO_CLICK, QMLobby::POPUP_NO_CLICK},
    {PopupEvent::CANCEL_CLICK, QMLobby::POPUP_CANCEL_CLICK},
    {PopupEvent::RETRY_CLICK, QMLobby::POPUP_RETRY_CLICK},
    {PopupEvent::FILE_DETAILS_CLICK, QMLobby::POPUP_FILE_DETAILS_CLICK},
    {PopupEvent::LOGOUT_CLICK, QMLobby::POPUP_LOGOUT_CLICK},
    {PopupEvent::CLOSE_CLICK, QMLobby::POPUP_CLOSE_CLICK},
};

}  // namespace

QMLobby::QMLobby(std::string lobbyName) : lobbyName_(std::move(lobbyName)) {}
QMLobby::~QMLobby() = default;

void QMLobby::created() {
  addEventListener(stage::Event::ADDED_TO_STAGE, this, &QMLobby::onAddedToStage);
  loadFonts();
}

void QMLobby::onAddedToStage() {
  // Once only; otherwise a lobby that is taken off the stage and added again would set up its
  // facade a second time.
  removeEventListener(stage::Event::ADDED_TO_STAGE, this, &QMLobby::onAddedToStage);
  stage::Stage& stage = *this->stage();
  stage.frameRate = STAGE_FRAME_RATE;
  stage.quality = "medium";
  stage.scaleMode = "noScale";
  stage.alignment = "TL";
  setupFacade();
}

void QMLobby::createHolders() {
  // The old layers go first, so that a second call does not stack new ones on them. The popup's
  // layer is added last and so lies above the view's.
  clearHolders();
  curViewHolder = createHolder();
  popupHolder = createHolder();
}

void QMLobby::clearHolders() {
  clearSingleHolder(popupHolder);
  clearSingleHolder(curViewHolder);
}

stage::Ref<stage::Container> QMLobby::createHolder() {
  const auto holder = stage::make<stage::Container>();
  addChild(holder);
  return holder;
}

void QMLobby::clearSingleHolder(stage::Ref<stage::Container>& holder) {
  removeChild(holder);
  holder = nullptr;
}

void QMLobby::createCurView(const stage::Ref<QMView>& newView) {
  // Must come before curView_ is overwritten, or the old view would stay in its layer. The event
  // for the mediator comes last, when the new view has its variables and is in place.
  clearCurViewAndMediatorData();
  curView_ = newView;
  newView->setFlashVarsVO(FlashVarsVO::getInstance());
  curViewHolder->addChild(newView);
  sendLobbyEvent(REGISTER_CUR_VIEW_MEDIATOR);
}

void QMLobby::clearCurViewAndMediatorData() {
  sendLobbyEvent(CLEAR_CUR_MEDIATOR_DATA);
  clearCurView();
  // Back to the default, in case the view had set a rate of its own.
  if (stage()) stage()->frameRate = STAGE_FRAME_RATE;
}

void QMLobby::clearCurView() {
  QMLogger::debug(lobbyName_ + " - About to clear cur view " + (curView_ ? curView_->toString() : ""));
  // Emptied before the removal, so that code which the removal sets off no longer finds the old
  // view; the local reference keeps it alive meanwhile.
  const stage::Ref<QMView> view = std::exchange(curView_, nullptr);
  if (view && view->parent()) view->parent()->removeChild(view);
}

void QMLobby::createNewNotificationPopup(std::string_view popupType, const std::string& message) {
  if (isAModuleWithALauncher())
    return QMLogger::info(lobbyName_ + " - Not going to show a popup because my Launcher should handle it.");
  curPopupMsg_ = message;
  const stage::Ref<QMView> popup = makeNotificationPopup(popupType, message);
  notificationPopup_.show(popup, popupHolder);
  for (const Answer& answer : ANSWERS) popup->addEventListener(answer.popupEvent, this, &QMLobby::onPopupClick);
}

void QMLobby::onPopupClick(const stage::Event& event) {
  // A click from a popup that has since been replaced is ignored, as it would answer the wrong
  // message.
  if (event.target() != notificationPopup_.popup()) return;
  for (const Answer& answer : ANSWERS) {
    if (event.type() != answer.popupEvent) continue;
    // Closed first, so that a popup which the answer leads to stays.
    if (event.type() != PopupEvent::FILE_DETAILS_CLICK) notificationPopup_.clear();
    return sendLobbyEvent(answer.lobbyEvent);
  }
}

void QMLobby::sendLobbyEvent(std::string_view eventName) { dispatchEvent(CustomEvent(eventName, lobbyName_)); }

}  // namespace common
