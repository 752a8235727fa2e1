#pragma once

#include <string>

namespace tasks {

// A task that the teacher has set.
struct TMTaskObject {
  std::string name;
  std::string task_id;
  std::string last_attempted;
  // It holds something that this app can't play, so it can't be finished here.
  bool isComputerOnly = false;
};

}  // namespace tasks
