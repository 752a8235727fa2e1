#include "spelling/games/CentredText.h"

namespace spelling {

namespace {

// The picture of a text has more room below its letters than above. Of its height
constexpr double DROP = 0.08;

}  // namespace

void centreText(common::FteTextComponent& text, const stage::Rectangle& box, double scale) {
  text.setPosition({(box.x + box.width / 2) * scale - text.width() / 2,
                    (box.y + box.height / 2) * scale - (0.5 - DROP) * text.height()});
}

}  // namespace spelling
