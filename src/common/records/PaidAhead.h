#pragma once

#include <string>

#include "stage/values/Value.h"

namespace common {

// What the signed-in student has paid for and not begun, and the payments that nobody has answered. Each
// lies in the encrypted store by itself, and so stays that student's over a sign-out and the end of the app.
struct PaidAhead {
  // By a name that its seller chooses; none while there is nothing.
  static stage::Value get(const std::string& name);
  static void set(const std::string& name, const stage::Value& value);
};

}  // namespace common
