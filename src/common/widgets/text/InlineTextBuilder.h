#pragma once

#include "common/records/questions/TaskUserResponseObject.h"
#include "common/widgets/text/LineFiller.h"

namespace common {

class FteInputTextComponent;
class WordElement;

// An answer part that stands inside a body, where that names it by its tag. A widget makes and owns it.
struct InlinePart {
  std::string tag;
  stage::Ref<QMComponent> component;
};
using InlineParts = std::vector<InlinePart>;

// Lays a question's rich text out in lines, with its answer parts in their places. Where an answer is given
// in a popup, a button stands for it, and later what was chosen. It may build as often as the text changes:
// the lines are new each time, the parts move into them.
class InlineTextBuilder {
 public:
  enum class Type { DEFAULT, DROP_DOWN, DRAG_DROP, WORD_FORM, MISSING_LETTERS };
  // Which of the answers that were given in popups it writes.
  enum class State { DEFAULT, USER_ANSWERS, CORRECT_ANSWERS };

  // A frame of the ripper from now on: the line between paragraphs.
  static constexpr const char* LINE_BREAK_LINE = "LineBreakLine";

  using Lines = std::vector<stage::Ref<FteLineComponent>>;

  InlineTextBuilder(double unscaledPageWidth, SpriteRipper* spriteRipper);
  InlineTextBuilder(const InlineTextBuilder&) = delete;

  // One of these, before the first build, when the body has parts in it.
  void setDropDownProperties(const InlineParts& dropDowns) { setParts(Type::DROP_DOWN, dropDowns); }
  void setDragAndDropProperties(const InlineParts& dropBoxes) { setParts(Type::DRAG_DROP, dropBoxes); }
  void setTextInputProperties(const InlineParts& inputs) { setParts(Type::WORD_FORM, inputs); }
  void setMissingLetterProperties(const InlineParts& inputs) { setParts(Type::MISSING_LETTERS, inputs); }

  // The lines of each paragraph. A line between paragraphs is one too.
  std::vector<Lines> buildInlineText(const QuestionElements& elements,
                                     const TaskUserResponses& responses = {});
  // The drop-down beside each paragraph, or none; the list ends with the last drop-down.
  const std::vector<QMComponent*>& dropDownComponents() const { return dropDownComponents_; }

  Type inlineTextType() const { return type_; }
  State state() const { return state_; }
  void setState(State state) { state_ = state; }
  // Whether there has been a button for an answer.
  bool containsPopups() const { return containsPopups_; }

  // Selects the next input of the body, or the one before it; after the last comes the first.
  void tabPressed(bool withShift = false);
  // Tells the inputs where they stand on the screen, which keeps them above the on-screen keyboard.
  void setInputTextSlidePositions() const;

 private:
  // How a word differs from what its element says.
  struct Look {
    std::optional<std::uint32_t> colour = {};
    // A tap on the word asks for the popup of this answer.
    std::string popupTag = {};
  };

  void setParts(Type type, const InlineParts& parts);
  // Brings parts level with the letters, and punctuation to the word before it.
  void finishLine(FteLineComponent& line) const;
  stage::Ref<FteLineComponent> makeLine();
  void addWord(const WordElement& word, const Look& look);
  void addWords(const QuestionElements& elements, const Look& look);
  void addLineBreak();
  void addSeparator();
  void addReference(const std::string& tag);
  void addPart(QMComponent* part);
  void addSpacer();
  void addAnswer(const std::string& tag);
  void addPopupButton(const std::string& tag);
  // The words of a paragraph's last lines are shared out anew where the wrapping leaves bad ones.
  void takePunctuationBack();
  void killOrphans();
  FteLineComponent* lineBefore() const;

  double unscaledPageWidth_;
  stage::Ref<SpriteRipper> spriteRipper_;
  Type type_ = Type::DEFAULT;
  State state_ = State::DEFAULT;
  InlineParts parts_;
  bool containsPopups_ = false;

  // Of the present build.
  int fontSize_ = 0;
  TaskUserResponses responses_;
  std::vector<Lines> paragraphs_;
  std::optional<LineFiller> filler_;
  std::vector<QMComponent*> dropDownComponents_;
  std::vector<FteInputTextComponent*> tabOrder_;
};

}  // namespace common
