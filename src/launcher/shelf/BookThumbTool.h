#pragma once

#include "launcher/shelf/MenuJson.h"

namespace launcher {

// The covers of the picture books.
struct BookThumbTool {
  // By the book's cover key, letter by letter; none when no book has it.
  static stage::Ref<stage::LibraryClass> requestImage(std::string_view name);
};

}  // namespace launcher
