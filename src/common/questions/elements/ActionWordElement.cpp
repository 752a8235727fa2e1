#include "common/questions/elements/ActionWordElement.h"

#include "common/layout/actions/Action.h"

namespace common {

std::string ActionWordElement::report(const ActionElementValue* action) const {
  return action ? Action::generateReportString(originalText_, *action) : originalText_;
}

}  // namespace common
