#pragma once

#include <string>
#include <vector>

#include "stage/events/EventDispatcher.h"
#include "stage/time/Service.h"

namespace stage {

// The program as the system sees it. The Runtime owns it and sends its events; activate, deactivate and
// exiting are heard at the stage too.
class Application : public EventDispatcher, public Service<Application> {
 public:
  static constexpr std::string_view ACTIVATE = "activate";
  static constexpr std::string_view DEACTIVATE = "deactivate";
  static constexpr std::string_view EXITING = "exiting";
  // The keys go to another window; this one may still be seen.
  static constexpr std::string_view FOCUS_LOST = "focusLost";
  // The device's own keys come here first; a listener that prevents the default keeps the app open.
  static constexpr std::string_view KEY_DOWN = "keyDown";
  static constexpr std::string_view INVOKE = "invoke";
  static constexpr std::string_view BROWSER_INVOKE = "browserInvoke";

  // Sends EXITING; the app ends when this turn is over.
  void exit();
  bool exiting() const { return exiting_; }

 private:
  bool exiting_ = false;
};

// The app was opened by an address: its arguments, the address first.
class InvokeEvent : public Event {
 public:
  explicit InvokeEvent(std::string_view type, std::vector<std::string> arguments)
      : Event(type), arguments_(std::move(arguments)) {}

  std::unique_ptr<Event> clone() const override { return std::unique_ptr<Event>(new InvokeEvent(*this)); }
  const std::vector<std::string>& arguments() const { return arguments_; }

 private:
  InvokeEvent(const InvokeEvent&) = default;

  std::vector<std::string> arguments_;
};

}  // namespace stage
