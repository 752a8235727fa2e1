#pragma once

#include "mvc/Notification.h"
#include "mvc/Notifier.h"

namespace mvc {

// Work that a core does on a notification. A new object is made for each notification, so it keeps nothing.
class Command : public Notifier {
 public:
  virtual void execute(const Notification& notification) = 0;
};

}  // namespace mvc
