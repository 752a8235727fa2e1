#pragma once

#include "common/tools/events/IKeyboardView.h"
#include "common/tools/objects/KeyboardKeyObject.h"
#include "common/widgets/QMView.h"

namespace stage {
class TouchEvent;
}

namespace common {

class ShiftKeyComponent;

// The on-screen keyboard. The launcher owns the only one; it slides up from the bottom edge for each input
// text that asks for it, and says by events which keys are pressed.
class KeyboardView : public QMView, public IKeyboardView {
 public:
  static constexpr const char* KEYBOARD_CLOSING = "KeyboardView.keyboardClosing";
  static constexpr const char* KEYBOARD_CLOSED = "KeyboardView.keyboardClosed";
  static constexpr const char* KEYBOARD_OPENED = "KeyboardView.keyboardOpened";
  static constexpr const char* DELETE_LAST_CHAR = "KeyboardView.deleteLastChar";
  static constexpr const char* ENTER_KEY_PRESSED = "KeyboardView.enterPressed";
  // CustomEvents with what the key types, and with the height at which the input text stands.
  static constexpr const char* APPEND_STRING = "KeyboardView.appendString";
  static constexpr const char* RECENTER_TEXT_CONTENT = "KeyboardView.recenterTextContent";

  KeyboardView();

  // Builds the keyboard, hidden; after setFlashVarsVO().
  void setupMe();

  // Opens with the keys that the input text wants; without an event it only warns.
  void showMe(const InputTextEvent* event);
  void hideMe();

  void enable() override;
  void disable() override;

 private:
  using Layer = const char* KeyboardKeyObject::*;

  void ripArt();
  void createKeys();
  stage::Ref<ShiftKeyComponent> createShiftKey(double x);
  ButtonComponent* key(std::string_view id) const;

  void slideTo(double y, void (KeyboardView::*whenThere)());
  void onOpened();
  void close();
  void onClosed();

  void onKeyClick(const stage::Event& event);
  // Two hands may let go in another order than they have pressed: a key acts at the latest when the next one
  // is pressed.
  void onTouchBegin(const stage::TouchEvent& event);
  // A finger that has slipped from its key types the one on which it is lifted.
  void onTouchEnd(const stage::TouchEvent& event);
  void toggleSymbols();
  void shiftOn();
  void shiftOff();
  void showLayer(Layer layer);

  // One for each row of the key table.
  std::vector<stage::Ref<ButtonComponent>> keys_;
  stage::Ref<ShiftKeyComponent> leftShift_;
  stage::Ref<ShiftKeyComponent> rightShift_;
  Layer layer_ = &KeyboardKeyObject::lowerCase;
  // Where the symbol keys lead back to.
  Layer caseLayer_ = &KeyboardKeyObject::lowerCase;
  stage::Ref<stage::Tween> slide_;
  // The finger that was put down last, and on what; on nothing once it is lifted.
  int finger_ = 0;
  const stage::EventDispatcher* touched_ = nullptr;
};

}  // namespace common
