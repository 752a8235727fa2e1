#pragma once

#include <memory>

#include "stage/events/Object.h"
#include "stage/events/Ref.h"
#include "stage/sound/Samples.h"
#include "stage/sound/SoundChannel.h"

namespace stage {

// A sound that can be played, many times at once. It is decoded when it is made, and freed with its last
// reference.
class Sound : public Object {
 public:
  explicit Sound(std::shared_ptr<const Samples> samples, std::string address = {})
      : samples_(std::move(samples)), address_(std::move(address)) {}

  // In ms.
  double length() const { return samples_->milliseconds(); }
  // Where it was loaded from; "" for sounds of the app itself, whose address is inaccessible.
  const std::string& address() const { return address_; }
  bool isAddressInaccessible() const { return address_.empty(); }
  const Samples& samples() const { return *samples_; }

  // Plays from `start` ms to the end, `times` times. None when too many sounds play already.
  Ref<SoundChannel> play(double start = 0, int times = 1, double volume = 1);

 private:
  std::shared_ptr<const Samples> samples_;
  std::string address_;
};

}  // namespace stage
