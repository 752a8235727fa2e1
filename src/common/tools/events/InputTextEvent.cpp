#include "common/tools/events/InputTextEvent.h"

#include "common/tools/events/EventText.h"

namespace common {

std::unique_ptr<stage::Event> InputTextEvent::clone() const {
  return std::unique_ptr<stage::Event>(new InputTextEvent(*this));
}

std::string InputTextEvent::toString() const {
  return eventText("InputTextEvent", {{"type", type()},
                                      {"bubbles", bubbles()},
                                      {"cancelable", cancelable()},
                                      {"inputTextMC", alive_.get()},
                                      {"dontMoveView", options_.dontMoveView},
                                      {"showHide", options_.showHide},
                                      {"showDelete", options_.showDelete},
                                      {"showEnter", options_.showEnter},
                                      {"enterText", options_.enterText}});
}

}  // namespace common
