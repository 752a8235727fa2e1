#pragma once

#include <vector>

#include "stage/display/Container.h"

namespace driver {

// All shown objects of that class, from the back to the front.
template <class Kind>
std::vector<Kind*> shown(const stage::Container& parent) {
  std::vector<Kind*> found;
  for (int i = 0; i < parent.childCount(); ++i) {
    stage::DisplayObject* child = parent.childAt(i);
    if (!child->visible()) continue;
    if (auto* kind = dynamic_cast<Kind*>(child)) found.push_back(kind);
    if (const auto* below = dynamic_cast<const stage::Container*>(child)) {
      const std::vector<Kind*> more = shown<Kind>(*below);
      found.insert(found.end(), more.begin(), more.end());
    }
  }
  return found;
}

}  // namespace driver
