#pragma once

#include "common/text/FteLineComponent.h"
#include "common/text/FteWordComponent.h"
#include "stage/text/Fonts.h"

namespace common {

// What stands on which line of a text, wherever in the object its lines are: the words with blanks between
// them, and "#" for anything else.
inline std::vector<std::string> linesOf(const stage::DisplayObject& object) {
  std::vector<std::string> found;
  if (const auto* line = dynamic_cast<const FteLineComponent*>(&object)) {
    std::string& text = found.emplace_back();
    for (int i = 0; i < line->numComponentsInBox(); ++i) {
      const auto* word = dynamic_cast<FteWordComponent*>(line->getCompAtIndex(i));
      text += (i ? " " : "") + (word ? word->text() : "#");
    }
  } else if (const auto* container = dynamic_cast<const stage::Container*>(&object)) {
    for (int i = 0; i < container->childCount(); ++i)
      for (std::string& line : linesOf(*container->childAt(i))) found.push_back(std::move(line));
  }
  return found;
}

// A face whose characters are all equally wide: 12 pixels at size 20, and a word has 4 more.
struct FixedFace {
  static constexpr const char* NAME = "fixed";

  FixedFace() {
    stage::Fonts::instance().add(stage::Fonts::Use::RICH, NAME,
                                 "/usr/share/fonts/truetype/liberation/LiberationMono-Regular.ttf");
  }
};

}  // namespace common
