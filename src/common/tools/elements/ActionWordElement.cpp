#include "common/tools/elements/ActionWordElement.h"

#include "common/tools/elements/Action.h"

namespace common {

std::string ActionWordElement::report(const ActionElementValue* action) const {
  return action ? Action::generateReportString(originalText_, *action) : originalText_;
}

}  // namespace common
