#pragma once

#include "common/tools/events/PopupEvent.h"
#include "common/widgets/QMView.h"

namespace common {

// A popup without pictures. It clears itself after each press, as the real ones do.
class PopupDouble : public QMView {
 public:
  PopupDouble(std::string_view type, std::string message) : type(type), message(std::move(message)) {}

  void press(const char* button) {
    dispatchEvent(PopupEvent(button, message));
    clearViewData();
  }

  const std::string type;
  const std::string message;
};

}  // namespace common
