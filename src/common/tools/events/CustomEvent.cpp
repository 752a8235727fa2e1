#include "common/tools/events/CustomEvent.h"

#include "common/tools/ObjectTool.h"

namespace common {

std::string CustomEvent::toString() const { return ObjectTool::returnObject(eventBody()); }

}  // namespace common
