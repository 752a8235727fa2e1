#pragma once

#include "common/tools/events/CustomEvent.h"
#include "common/tools/events/InputTextEvent.h"
#include "common/tools/keys/KeyboardManager.h"
#include "common/widgets/ComponentOwner.h"
#include "stage/time/Tween.h"

namespace common {

// The part of every screen that has to do with typing (see QMView). It asks for the on-screen keyboard when
// an input text is tapped, feeds that input text from both keyboards, and moves the screen up so that it
// stays in sight. In the whole app one input text at most is typed into.
class TypingView : public ComponentOwner {
 public:
  // Body: the InputTextEvent.
  static constexpr const char* SHOW_KEYBOARD = "QuillmoorView.showKeyboard";
  static constexpr const char* HIDE_KEYBOARD = "QuillmoorView.hideKeyboard";

  // False while another screen has the input text that is typed into: the keys of both keyboards are not for
  // this one.
  bool hearsKeys() const;
  // What the on-screen keyboard reports; the mediator passes it on.
  virtual void appendCharacterToCurInputTextComponent(const std::string& charToBeAppended);
  virtual void deleteLastCharacterFromCurInputTextComponent();
  virtual void keyboardReturnPressed() { keyboardReturnFunc(); }
  virtual void centreOnText(double relativeYPosOfInputText);
  virtual void closingKeyboard();
  virtual void onKeyboardClosed();

  // Lets the user drag the screen up and down, by no more than the keyboard's height.
  virtual void enableSliding();
  virtual void disableSliding();

 protected:
  TypingView();

  // Runs each time the screen comes to the stage.
  virtual void createKeyboardManager();
  void clearKeyboardManager();
  virtual void onInputTextSelected(const InputTextEvent& event);
  virtual void onInputTextDeselected(const InputTextEvent& event);

  // The computer's keys write into it, as after a tap on it, but without the on-screen keyboard. It is
  // selected with the first of them.
  void typeInto(QMComponent* inputText);

  void hideKeyboard();
  void slideTo(double scaledDestYPos);
  static double scaledKeyboardHeight();

  // The hardware keyboard; on while there is an input text to type into. Screens that only want the return
  // key switch it on themselves.
  void enableKeyboardManager();
  void disableKeyboardManager();
  virtual void onKeyboardManagerKeyDown(const CustomEvent& event);
  virtual void onKeyboardManagerKeyUp(const CustomEvent& event);
  // Whether a key that is held goes on typing its letter.
  virtual bool takesRepeatedLetters() const { return true; }
  bool isKeyDown(int keyCode) const { return KeyPollTool::isDown(keyCode); }
  bool isKeyUp(int keyCode) const { return KeyPollTool::isUp(keyCode); }

  // What the return key does; defaultKeyboardReturnFunc() until a screen sets something else.
  stage::Callback<> keyboardReturnFunc;
  virtual void defaultKeyboardReturnFunc();

  // The input text that was tapped last, until it says that it was left or one of another screen is tapped;
  // it may be disabled.
  QMComponent* curInputTextComponent() const { return curInputTextComponent_.get(); }

  bool allowMouseControlledStageSliding = true;

 private:
  // None while the input text is disabled.
  IInputText* openInputText() const;
  // The same, and selected: it may have lost its selection while it was disabled.
  IInputText* selectedInputText() const;
  void takeTyping();
  void leaveTyping();
  void leaveInputText();
  // The return key counts when it is let go, or when somebody who types fast is on the next answer already.
  void endReturn();
  static double withinKeyboardHeight(double y);
  void startDrag();
  void drag();
  void endDrag();

  // The screen whose input text was tapped last.
  static inline stage::Weak<TypingView> typedInto_;

  stage::Ref<KeyboardManager> keyboardManager_;
  bool isReturnDown_ = false;
  stage::Weak<QMComponent> curInputTextComponent_;
  stage::Ref<stage::Tween> stageTween_;
  double initMouseYPos_ = 0;
  double stageYPos_ = 0;
};

}  // namespace common
