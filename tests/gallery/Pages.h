#pragma once

#include <string_view>
#include <vector>

#include "gallery/Page.h"

namespace gallery {

struct PageEntry {
  std::string_view title;
  stage::Ref<Page> (*make)();
};

// All pages, in their order. A new page is a file below pages/ and a line here.
extern const std::vector<PageEntry> PAGES;

}  // namespace gallery
