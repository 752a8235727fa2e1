#include "common/launcher/keyboard/KeyboardMediator.h"

#include "common/core/QMFacade.h"
#include "common/events/EventBody.h"
#include "common/launcher/keyboard/KeyboardView.h"
#include "common/specialmodel/FlashVarsVO.h"

namespace common {

namespace {

struct Report {
  const char* event;
  const char* notification;
};

constexpr Report REPORTS[] = {
    {KeyboardView::KEYBOARD_CLOSED, QMFacade::KEYBOARD_CLOSED},
    {KeyboardView::KEYBOARD_OPENED, QMFacade::KEYBOARD_OPENED},
    {KeyboardView::KEYBOARD_CLOSING, QMFacade::KEYBOARD_CLOSING},
    {KeyboardView::APPEND_STRING, QMFacade::KEYBOARD_APPEND_CHARACTER},
    {KeyboardView::DELETE_LAST_CHAR, QMFacade::KEYBOARD_DELETE_LAST_CHARACTER},
    {KeyboardView::RECENTER_TEXT_CONTENT, QMFacade::KEYBOARD_RECENTER_TEXT_CONTENT},
    {KeyboardView::ENTER_KEY_PRESSED, QMFacade::KEYBOARD_RETURN_PRESSED},
};

}  // namespace

KeyboardMediator::KeyboardMediator(const stage::Ref<KeyboardView>& keyboard)
    : QMMediator(NAME, keyboard, true, true) {}

void KeyboardMediator::onRegister() {
  QMMediator::onRegister();
  auto* keyboard = view<KeyboardView>();
  keyboard->setFlashVarsVO(FlashVarsVO::getInstance());
  for (const Report& report : REPORTS)
    keyboard->addEventListener(report.event, this, [this, report](const stage::Event& event) {
      const auto* custom = dynamic_cast<const CustomEvent*>(&event);
      sendNotification(report.notification, custom ? custom->eventBody() : stage::Value());
    });
  keyboard->setupMe();
}

std::vector<std::string> KeyboardMediator::listNotificationInterests() const {
  std::vector<std::string> interests = QMMediator::listNotificationInterests();
  interests.insert(interests.end(), {QMFacade::KEYBOARD_SHOW, QMFacade::KEYBOARD_HIDE});
  return interests;
}

void KeyboardMediator::handleNotification(const mvc::Notification& notification) {
  const stage::Ref<KeyboardView> keyboard = view<KeyboardView>();
  if (keyboard && notification.name == QMFacade::KEYBOARD_SHOW)
    return keyboard->showMe(EventBody::in<InputTextEvent>(notification.body));
  if (keyboard && notification.name == QMFacade::KEYBOARD_HIDE) return keyboard->hideMe();
  QMMediator::handleNotification(notification);
}

}  // namespace common
