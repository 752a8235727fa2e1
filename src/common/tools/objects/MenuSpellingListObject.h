#pragma once

#include <string>
#include <vector>

#include "stage/events/Object.h"

namespace common {

// A spelling list as the learning menu shows it.
class MenuSpellingListObject : public stage::Object {
 public:
  int listId = 0;
  std::string title;
  std::string parentTitle;
  std::vector<std::string> wordListAr;
};

}  // namespace common
