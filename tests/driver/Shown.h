#pragma once

#include <vector>

#include "stage/display/Container.h"

namespace driver {

// All shown objects of that class, from the back to the front.
template <class Kind>
std::vector<const Kind*> shown(const stage::Container& parent) {
  std::vector<const Kind*> found;
  for (int i = 0; i < parent.childCount(); ++i) {
    const stage::DisplayObject* child = parent.childAt(i);
    if (!child->visible()) continue;
    if (const auto* kind = dynamic_cast<const Kind*>(child)) found.push_back(kind);
    if (const auto* below = dynamic_cast<const stage::Container*>(child)) {
      const std::vector<const Kind*> more = shown<Kind>(*below);
      found.insert(found.end(), more.begin(), more.end());
    }
  }
  return found;
}

}  // namespace driver
