#pragma once

#include "stage/events/Event.h"

namespace stage {

// Tells that something could not be done, and why.
class ErrorEvent : public Event {
 public:
  static constexpr std::string_view IO_ERROR = "ioError";

  explicit ErrorEvent(std::string text, std::string_view type = IO_ERROR)
      : Event(type), text_(std::move(text)) {}

  std::unique_ptr<Event> clone() const override { return std::unique_ptr<Event>(new ErrorEvent(*this)); }
  std::string toString() const override {
    return "[ErrorEvent type=\"" + type() + "\" text=\"" + text_ + "\"]";
  }

  const std::string& text() const { return text_; }

 protected:
  ErrorEvent(const ErrorEvent&) = default;

 private:
  std::string text_;
};

}  // namespace stage
