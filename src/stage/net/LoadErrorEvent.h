#pragma once

#include "stage/events/ErrorEvent.h"

namespace stage {

// One file of a BulkLoader failed.
class LoadErrorEvent : public ErrorEvent {
 public:
  LoadErrorEvent(std::string text, std::string address, bool isOfAnotherKind)
      : ErrorEvent(std::move(text)), address_(std::move(address)), isOfAnotherKind_(isOfAnotherKind) {}

  std::unique_ptr<Event> clone() const override { return std::unique_ptr<Event>(new LoadErrorEvent(*this)); }

  const std::string& address() const { return address_; }
  // The file came, but is damaged or no movie, sound or XML as it should be.
  bool isOfAnotherKind() const { return isOfAnotherKind_; }

 protected:
  LoadErrorEvent(const LoadErrorEvent&) = default;

 private:
  std::string address_;
  bool isOfAnotherKind_;
};

}  // namespace stage
