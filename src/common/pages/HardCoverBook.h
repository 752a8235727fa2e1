#pragma once

#include "common/widgets/boxes/Box.h"

namespace common {

// An open book with a hard cover. Its first page lies on the right, opposite the inside of the cover.
struct HardCoverBook {
  // Frames that the ripper must have: one half of the cover's inside, and the corners of the pages.
  static constexpr const char* BOOK_INSIDE = "HardCoverBook.BOOK_INSIDE";
  static constexpr const char* PREVIOUS_CORNER = "ExtractPreviousButton";
  static constexpr const char* NEXT_CORNER = "ExtractNextButton";

  // Of one page at least.
  static stage::Ref<QMComponent> createBook(SpriteRipper* spriteRipper,
                                            const std::vector<stage::Ref<QMComponent>>& pages);
};

}  // namespace common
