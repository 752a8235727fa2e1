#include "common/tools/elements/ActionElementValue.h"

#include "common/tools/elements/Action.h"

namespace common {

ActionElementValue::ActionElementValue(int id, std::string_view tag, std::string_view value,
                                       std::string_view meta)
    : id_(id), tag_(tag), value_(value), meta_(meta), name_(Action::chooseName(value, meta, tag)) {}

}  // namespace common
