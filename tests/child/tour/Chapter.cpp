/*
 * Keeps the chapters that Entry objects put in, sorted by name.
 */
#include "child/tour/Chapter.h"

#include <algorithm>
#include <string_view>

namespace tour {

namespace {

std::vector<Chapter>& list() {
  // Built on first use, because entries in other files may register before this file's own statics
  // exist.
  static std::vector<Chapter> chapters;
  return chapters;
}

}  // namespace

const std::vector<Chapter>& Chapter::all() { return list(); }

Entry::Entry(Chapter chapter) {
  const auto place = std::find_if(list().begin(), list().end(), [&](const Chapter& other) {
    return std::string_view(chapter.name) < other.name;
  });
  list().insert(place, std::move(chapter));
}

}  // namespace tour
