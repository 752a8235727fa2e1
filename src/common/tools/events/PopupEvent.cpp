/*
 * Describes a popup's event as text by its type and its body.
 */
#include "common/tools/events/PopupEvent.h"

#include "common/tools/events/EventText.h"

namespace common {

std::string PopupEvent::toString() const {
  return eventText("PopupEvent", {{"eventName", type()}, {"eventBody", eventBody()}});
}

}  // namespace common
