#include "common/widgets/text/LineFiller.h"

namespace common {

LineFiller::LineFiller(MakeLine makeLine, FinishLine finishLine)
    : makeLine_(std::move(makeLine)), finishLine_(std::move(finishLine)) {}

FteLineComponent& LineFiller::line() { return line_ ? *line_ : newLine(); }

FteLineComponent& LineFiller::newLine() {
  if (line_ && finishLine_) finishLine_(*line_);
  line_ = makeLine_();
  return *line_;
}

void LineFiller::addWord(std::string_view word, const WordStyle& style, const WordTap& tap) {
  const bool isEmpty = line().numComponentsInBox() == 0;
  if (!line().addWordToLine(word, style, isEmpty, tap)) newLine().addWordToLine(word, style, true, tap);
}

void LineFiller::addComponent(QMComponent* component) {
  const bool isEmpty = line().numComponentsInBox() == 0;
  if (!isEmpty && line().addComponentToLine(component)) return;
  (isEmpty ? line() : newLine()).addComponent(component);
}

}  // namespace common
