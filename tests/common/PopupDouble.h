#pragma once

#include "common/core/views/QMView.h"
#include "common/events/PopupEvent.h"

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
