#include "common/frame/keyboard/KeyboardMediator.h"

#include "common/frame/QMFacade.h"
#include "common/frame/keyboard/KeyboardView.h"
#include "common/records/FlashVarsVO.h"
#include "common/tools/events/EventBody.h"

namespace common {

KeyboardMediator::KeyboardMediator(const stage::Ref<KeyboardView>& keyboard)
    : QMMediator(NAME, keyboard, true, true) {
  relay(KeyboardView::KEYBOARD_CLOSED, QMFacade::KEYBOARD_CLOSED);
  relay(KeyboardView::KEYBOARD_OPENED, QMFacade::KEYBOARD_OPENED);
  relay(KeyboardView::KEYBOARD_CLOSING, QMFacade::KEYBOARD_CLOSING);
  relay(KeyboardView::APPEND_STRING, QMFacade::KEYBOARD_APPEND_CHARACTER);
  relay(KeyboardView::DELETE_LAST_CHAR, QMFacade::KEYBOARD_DELETE_LAST_CHARACTER);
  relay(KeyboardView::RECENTER_TEXT_CONTENT, QMFacade::KEYBOARD_RECENTER_TEXT_CONTENT);
  relay(KeyboardView::ENTER_KEY_PRESSED, QMFacade::KEYBOARD_RETURN_PRESSED);
  on(QMFacade::KEYBOARD_SHOW, [this](const stage::Value& inputText) {
    view<KeyboardView>()->showMe(EventBody::in<InputTextEvent>(inputText));
  });
  on(QMFacade::KEYBOARD_HIDE, [this] { view<KeyboardView>()->hideMe(); });
}

void KeyboardMediator::onRegister() {
  QMMediator::onRegister();
  view()->setFlashVarsVO(FlashVarsVO::getInstance());
  view<KeyboardView>()->setupMe();
}

}  // namespace common
