#pragma once

#include <algorithm>
#include <vector>

#include "stage/events/Object.h"

namespace common {

// Base of the records that are disposed of when they are no longer wanted, at the latest when their last
// reference goes. It knows, for each class, which ones live, in the order in which they were made.
template <class T>
class Disposable : public stage::Object {
 public:
  static int instanceCount() { return static_cast<int>(living().size()); }

  // Acts once.
  void dispose() {
    if (disposed_) return;
    disposed_ = true;
    std::erase(living(), this);
    clear();
  }
  bool disposed() const { return disposed_; }

 protected:
  Disposable() { living().push_back(this); }
  ~Disposable() override {
    if (!disposed_) std::erase(living(), this);
  }

  // Lets go of what the record holds.
  virtual void clear() = 0;

  static std::vector<Disposable*>& living() {
    static auto* list = new std::vector<Disposable*>;
    return *list;
  }

 private:
  bool disposed_ = false;
};

}  // namespace common
