#include "common/tools/Singletons.h"

namespace common {

std::vector<void (*)()>& Singletons::ends() {
  static auto* list = new std::vector<void (*)()>;
  return *list;
}

void Singletons::reset() {
  while (!ends().empty()) {
    const auto end = ends().back();
    ends().pop_back();
    end();
  }
}

}  // namespace common
