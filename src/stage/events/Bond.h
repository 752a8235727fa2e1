#pragma once

#include <utility>

#include "stage/events/Object.h"

namespace stage {

// Ties something that runs (a listener, a timer, a tween, a request) to the object that wants it. It holds
// until that object is dropped or ends its bonds.
class Bond {
 public:
  Bond() = default;
  explicit Bond(const Object* owner)
      : life_(owner ? owner->life() : nullptr), epoch_(life_ ? life_->epoch : 0) {
    if (life_) ++life_->holders;
  }
  Bond(const Bond& other) : life_(other.life_), epoch_(other.epoch_) {
    if (life_) ++life_->holders;
  }
  Bond(Bond&& other) noexcept : life_(std::exchange(other.life_, nullptr)), epoch_(other.epoch_) {}
  ~Bond() {
    if (life_ && --life_->holders == 0) delete life_;
  }
  Bond& operator=(Bond other) noexcept {
    std::swap(life_, other.life_);
    std::swap(epoch_, other.epoch_);
    return *this;
  }

  bool holds() const { return life_ && life_->object && life_->epoch == epoch_; }
  Object* owner() const { return holds() ? life_->object : nullptr; }
  bool operator==(const Bond& other) const { return life_ == other.life_ && epoch_ == other.epoch_; }

 private:
  Life* life_ = nullptr;
  std::uint32_t epoch_ = 0;
};

}  // namespace stage
