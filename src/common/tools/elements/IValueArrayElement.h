#pragma once

#include <vector>

#include "common/tools/elements/ArrayElementValue.h"

namespace common {

// What answer parts with choices have in common. The choices stand in the order in which they are shown.
class IValueArrayElement {
 public:
  std::vector<ArrayElementValue>& values() { return values_; }
  const std::vector<ArrayElementValue>& values() const { return values_; }

  // None when no choice has that id.
  const ArrayElementValue* getValueById(int id) const {
    for (const ArrayElementValue& value : values_)
      if (value.id == id) return &value;
    return nullptr;
  }
  // The first right choice, if there is one.
  const ArrayElementValue* answer() const {
    for (const ArrayElementValue& value : values_)
      if (value.isAnswer) return &value;
    return nullptr;
  }

 private:
  std::vector<ArrayElementValue> values_;
};

}  // namespace common
