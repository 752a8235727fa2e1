#pragma once

#include "arcade/game/QMInputDevice.h"
#include "stage/events/Ref.h"

namespace arcade {

// The devices by which a game is played.
class QMInputManager : public stage::Object {
 public:
  void addDevice(const stage::Ref<QMInputDevice>& device) { devices_.push_back(device); }

  // What was done in this frame.
  std::vector<QMInputEntry> poll() const {
    std::vector<QMInputEntry> entries;
    for (const auto& device : devices_)
      entries.insert(entries.end(), device->entries().begin(), device->entries().end());
    return entries;
  }
  // To be called once the frame has used it.
  void endState() {
    for (const auto& device : devices_) device->endState();
  }
  // Forgets everything, also what is held.
  void reset() {
    for (const auto& device : devices_) device->reset();
  }

 private:
  std::vector<stage::Ref<QMInputDevice>> devices_;
};

}  // namespace arcade
