#include "spelling/exercises/components/CentredText.h"

namespace spelling {

namespace {

// The picture of a text has more room below its letters than above. Of its height
constexpr double DROP = 0.08;

}  // namespace

void centreText(common::FteTextComponent& text, const stage::Rectangle& box) {
  text.setPosition({box.x + (box.width - text.width()) / 2,
                    box.y + (box.height - text.height()) / 2 + DROP * text.height()});
}

}  // namespace spelling
