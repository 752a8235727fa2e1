#pragma once

#include <vector>

#include "common/tools/QMLogger.h"
#include "stage/events/Ref.h"

namespace common {

// Lends objects of one kind and takes them back, so that none need be made while a game runs.
template <class T>
class ObjectPool {
 public:
  using Factory = std::function<stage::Ref<T>()>;
  using Disposal = void (T::*)();

  // Makes the first ones at once. It keeps `mostIdle` waiting at most; 0 keeps all. `disposal` is called on
  // what it lets go of.
  ObjectPool(Factory factory, Disposal disposal, int madeAtOnce = 0, std::size_t mostIdle = 0)
      : factory_(std::move(factory)), disposal_(disposal), mostIdle_(mostIdle) {
    for (int i = 0; i < madeAtOnce; ++i) idle_.push_back(factory_());
  }

  // Makes a new one when none is waiting.
  stage::Ref<T> borrow() {
    stage::Ref<T> object = idle_.empty() ? factory_() : idle_.back();
    if (!idle_.empty()) idle_.pop_back();
    lent_.push_back(object);
    return object;
  }

  void giveBack(T* object) {
    const auto found = std::find(lent_.begin(), lent_.end(), object);
    if (found == lent_.end()) return QMLogger::warning("The pool has not lent this object");
    if (mostIdle_ == 0 || idle_.size() < mostIdle_)
      idle_.push_back(object);
    else
      (object->*disposal_)();
    lent_.erase(found);
  }

  // Lets go of those that are waiting.
  void dispose() {
    for (const auto& object : std::exchange(idle_, {})) (object->*disposal_)();
  }

 private:
  Factory factory_;
  Disposal disposal_;
  std::size_t mostIdle_;
  std::vector<stage::Ref<T>> idle_;
  std::vector<stage::Ref<T>> lent_;
};

}  // namespace common
