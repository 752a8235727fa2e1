#pragma once

#include <array>

#include "common/tools/events/InputTextEvent.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/InputTextBackingComponent.h"
#include "common/widgets/text/WordStyle.h"
#include "stage/input/PointerEvent.h"

namespace common {

class FteWordComponent;
class HBox;

// The field into which one types. Each character is a component of its own, spaces too; they stand in lines,
// with a cursor that blinks between them. The screen around it feeds it from both keyboards (see TypingView).
//
// A field is selected when it shows its cursor. Its focus may be locked: then a tap elsewhere leaves it
// selected. In lock-down mode characters only come to the end of the first line, and there is no cursor.
class FteInputTextComponent : public VBox, public IInputText {
 public:
  // Plain events, held back while the field is locked.
  static constexpr const char* JUST_EMPTIED = "FteInputTextComponentjustEmptied";
  static constexpr const char* JUST_POPULATED = "FteInputTextComponentjustPopulated";
  // CustomEvents with the length of the text, and with the character, also when it found no room.
  static constexpr const char* EVENT_INPUT_TEXT_LENGTH = "EVENT_INPUT_TEXT_LENGTH";
  static constexpr const char* EVENT_CHARACTER_ENTERED = "EVENT_CHARACTER_ENTERED";

  static constexpr const char* FOCUS_IN = "focusIn";
  static constexpr const char* FOCUS_OUT = "focusOut";

  static constexpr int NO_LIMIT = -1;

  // All sizes are in design units.
  FteInputTextComponent(int letterSpacing, int unscaledMaxWidth, int unscaledMaxHeight,
                        int fontSize = TextConst::FONT_SIZE_DEFAULT, std::uint32_t fontColour = 0,
                        bool centreAligned = false,
                        std::string_view fontName = FontConsts::CFF_ORVANT_SWISS_BOLD);

  // Without white space at its ends.
  std::string text() const;
  void addWord(std::string_view text);
  // In place of what stands there.
  void replaceText(std::string_view text);
  void addCharacter(const std::string& character, bool userInput = false) override;
  // Whether the latest character came from the user.
  bool userInputted() const { return userInputted_; }
  // The whole text, if it is selected, or else the character before the cursor.
  void deleteSelected() override;
  void deleteLastCharacter();
  void deleteText();

  // These count for characters that are added from now on.
  void setColour(std::uint32_t colour) { style_.colour = colour; }
  virtual void setPasswordMode(bool passwordMode) { style_.passwordMode = passwordMode; }

  // Several lines instead of one. They know no limit.
  bool multiLine() const { return multiLine_; }
  void setMultiLine(bool multiLine) { multiLine_ = multiLine; }
  void setCharLimit(int charLimit) { charLimit_ = charLimit; }
  void enableLockDown();
  void disableLockDown();

  void selected() override;
  void unselected() override;
  bool isSelected() const override { return isSelected_; }
  // Asks the screen to make this its current input text and to show the keyboard.
  void selectMe();
  // Selects the field as a tap does, with the cursor at the end of its first line.
  void tabbedTo();
  void lockFocus() { focusLocked_ = true; }
  void unlockFocus() { focusLocked_ = false; }
  void lockInputFocus() override { lockFocus(); }
  void unlockInputFocus() override { unlockFocus(); }

  // The keys that the on-screen keyboard has for this field; without this call it has none of them. The label
  // is one of KeyboardConsts, "Mark" when it is empty.
  void setupKeyboardParameters(const std::string& enterText = {}, bool showEnter = true,
                               bool showDelete = true, bool showHide = true, bool dontMoveView = false);
  // For a field that doesn't stand directly on its screen: its height there.
  void setSlidingRelativeYPosOverride(double y) { slidingRelativeYPosOverride_ = y; }
  double relativeYPos() const override;

  void defaultState();
  void wrongState();
  void rightState();

  // The next key takes the text away, or puts its character in the place of it.
  void selectAllText();
  // By so many characters, to the right or the left.
  void moveCursor(int characters);
  // The cursor moves when a character comes or goes.
  void setToLastIndex();
  void setToRandomIndex();

  int fontSize() const { return static_cast<int>(style_.fontSize); }
  // For the characters that stand there, too.
  void setFontSize(int fontSize);
  int getFirstLineContentWidth();

  // A picture behind the text; with `scrolling` it also cuts off what is too long.
  void createInputBackground(std::string_view backgroundName, SpriteRipper* ripper,
                             const stage::Point& offset = {}, bool scrolling = true);
  void enableScrolling();

  void animateMe() override;
  // Does nothing while the field is locked.
  void enableMe() override;
  void disableMe() override;
  void clearComponentData() override;

 protected:
  void created() override;

 private:
  using Character = stage::Ref<QMComponent>;
  struct Input {
    std::string_view type;
    Listener listener;
  };

  void add(const std::string& character, bool userInput, bool tellsOwner);
  // None when there is no room for it.
  Character place(const std::string& character, int index);
  Character makeCharacter(const std::string& character) const;
  bool isTooWide(double width) const { return scaledMaxWidth() != 0 && width > scaledMaxWidth(); }
  void removeCharacters(int from, int to);
  void reflow();
  HBox* addLine();
  // Made when there is none.
  HBox* firstLine();
  int length() const { return static_cast<int>(characters_.size()); }

  void makeCursor();
  void placeCursor();
  void showWords(void (FteWordComponent::*state)());
  void sendInputTextEvent(const char* type);

  void onAddedToStage();
  void listenForPressesElsewhere();
  void onPress(const stage::PointerEvent& event);
  void endPress();
  void focusOutTest(const stage::PointerEvent& event);
  void showBeam();
  void onLeave();
  // What an enabled field listens to.
  std::array<Input, 5> inputs();

  // All of the text in order; they stand in the lines.
  std::vector<Character> characters_;
  WordStyle style_;
  int unscaledLetterSpacing_;
  bool centreAligned_;
  bool multiLine_ = false;
  bool lockDownMode_ = false;
  int charLimit_ = NO_LIMIT;
  bool userInputted_ = false;

  // So many characters stand before it.
  int curIndex_ = 0;
  // The cursor covers it then.
  bool isAllTextSelected_ = false;
  stage::Ref<stage::Bitmap> cursor_;
  int blinkCount_ = 0;

  bool isSelected_ = false;
  bool focusLocked_ = false;
  bool isPressed_ = false;
  stage::Weak<QMComponent> pressedCharacter_;

  KeyboardOptions keyboardOptions_;
  double slidingRelativeYPosOverride_ = 0;
  stage::Ref<InputTextBackingComponent> backing_;
  stage::Ref<stage::Container> mask_;
};

}  // namespace common
