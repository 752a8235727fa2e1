#pragma once

#include "common/widgets/text/FteLineComponent.h"

namespace common {

// Fills words and other components into lines, one line after the other. What has no room on a line begins
// the next one; what is wider than an empty line stands there all the same, and reaches over its end:
//   LineFiller filler([&] { return showNewLine(); }, [](FteLineComponent& line) { line.applyStyle(…); });
//   for (const auto& word : words) filler.addWord(word->text(), style);
class LineFiller {
 public:
  // Makes the next line. Whoever gives this also owns and places the lines.
  using MakeLine = std::function<stage::Ref<FteLineComponent>()>;
  // Gets each line that is left for the next one, to align it.
  using FinishLine = std::function<void(FteLineComponent& line)>;

  explicit LineFiller(MakeLine makeLine, FinishLine finishLine = {});

  // The line that is being filled. The first one is made when it is needed.
  FteLineComponent& line();
  // The next one, whether or not the last one is full or even begun.
  FteLineComponent& newLine();

  void addWord(std::string_view word, const WordStyle& style, const WordTap& tap = {});
  void addComponent(QMComponent* component);

 private:
  MakeLine makeLine_;
  FinishLine finishLine_;
  stage::Ref<FteLineComponent> line_;
};

}  // namespace common
