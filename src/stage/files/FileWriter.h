#pragma once

#include "stage/events/ErrorEvent.h"
#include "stage/events/EventDispatcher.h"

namespace stage {

// Writes whole files in the background. CLOSE is sent when one stands there complete, else an ErrorEvent
// IO_ERROR and the file is as it was before. Never calls inside write(). What was begun is written also when
// nobody listens.
class FileWriter : public EventDispatcher {
 public:
  static constexpr std::string_view CLOSE = "close";

  // Missing folders on the path are made.
  void write(const std::string& path, std::string bytes);
};

}  // namespace stage
