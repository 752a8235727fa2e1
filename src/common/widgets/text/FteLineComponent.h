#pragma once

#include "common/tools/elements/IQuestionElement.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/text/WordStyle.h"
#include "common/widgets/text/WordTap.h"

namespace common {

class FteWordComponent;

// A row of words that refuses a word for which it has no room, so that the caller can open the next line.
class FteLineComponent : public HBox {
 public:
  // A CustomEvent with the id of the tapped action word as body.
  static constexpr const char* ACTION_WORD_CLICKED = "ACTION_WORD_CLICKED";

  explicit FteLineComponent(double unscaledSpacing = 0, double unscaledMaxWidth = 0,
                            double unscaledMaxHeight = 0, bool hasCorrectAndWrong = false);

  // False when the line had no room for it; nothing was added then. An empty word or a blank leaves a space.
  // The font size is cut to a whole number. `ignoreWidth` takes the word in any case.
  bool addWordToLine(std::string_view word, const WordStyle& style, bool ignoreWidth = false,
                     const WordTap& tap = {});
  // Places the words among the elements, without their colours and links; those without room are left out.
  void createLine(const QuestionElements& elements, const WordStyle& style);
  bool addComponentToLine(QMComponent* component);
  // At a tap the last word sends TextConst::POPUP_BUTTON_PRESSED with the tag as body.
  void addPopupEventToLastAddedWord(const stage::Value& tag);

  // Lets every component on the line reach so much further over the maximum width; in design units.
  void enableOverFlow(double overflow) { overflow_ = static_cast<int>(overflow * scaleAmount()); }

  // Set on the last line of a text.
  bool isLastLine = false;

  void correctState();
  void incorrectState();
  void defaultState();

 private:
  bool fits(const QMComponent& component) const;
  void setWordStates(void (FteWordComponent::*state)());

  int overflow_ = 0;
  bool hasCorrectAndWrong_;
};

}  // namespace common
