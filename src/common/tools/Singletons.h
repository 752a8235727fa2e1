#pragma once

#include <vector>

namespace common {

// All singletons that have been made so far.
class Singletons {
 public:
  // Drops them, the latest first; the next getInstance() of each makes a new one. For the end of the app, and
  // for tests that start from nothing.
  static void reset();

 private:
  template <class T>
  friend class Singleton;

  static std::vector<void (*)()>& ends();
};

}  // namespace common
