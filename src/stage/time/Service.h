#pragma once

#include <cassert>

namespace stage {

// One engine of the running app (clock, timers, sound, …). The Runtime owns each of them; everybody else
// reaches it by instance() while the Runtime lives. Tests make a Runtime of their own.
template <class T>
class Service {
 public:
  Service(const Service&) = delete;
  Service& operator=(const Service&) = delete;

  static T& instance() {
    assert(instance_ && "no Runtime is alive");
    return static_cast<T&>(*instance_);
  }
  static bool exists() { return instance_ != nullptr; }

 protected:
  Service() {
    assert(!instance_ && "there is one already");
    instance_ = this;
  }
  ~Service() { instance_ = nullptr; }

 private:
  static inline Service* instance_ = nullptr;
};

}  // namespace stage
