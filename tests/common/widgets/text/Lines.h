#pragma once

#include "common/widgets/text/FteLineComponent.h"
#include "common/widgets/text/FteWordComponent.h"
#include "stage/display/Snapshot.h"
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

// Whether more than a speck of the object has exactly this colour.
inline bool showsColour(const stage::DisplayObject& object, std::uint32_t colour) {
  const auto buffer = stage::make<stage::PixelBuffer>(400, 100);
  stage::drawInto(*buffer, object);
  return std::count(buffer->pixels(), buffer->pixels() + 400 * 100, colour | 0xFF000000) > 20;
}

// A face whose characters are all equally wide: 0.6 of their size, and a word is 0.2 wider than that.
struct FixedFace {
  static constexpr const char* NAME = "fixed";

  // It may stand for a face of the app, when it comes before that.
  explicit FixedFace(std::string_view name = NAME) {
    stage::Fonts::instance().add(stage::Fonts::Use::RICH, name,
                                 "/usr/share/fonts/truetype/liberation/LiberationMono-Regular.ttf");
  }
};

}  // namespace common
