#include "spelling/exercises/components/CentredLetter.h"

namespace spelling {

namespace {

// The picture of a text has more room below its letters than above. Of its height
constexpr double DROP = 0.08;

}  // namespace

void centreLetter(common::FteTextComponent& letter, const stage::Rectangle& box) {
  letter.setPosition({box.x + (box.width - letter.width()) / 2,
                      box.y + (box.height - letter.height()) / 2 + DROP * letter.height()});
}

}  // namespace spelling
