#pragma once

#include <set>

#include "arcade/game/QMInputDevice.h"
#include "stage/display/Stage.h"

namespace arcade {

// The keys that are held. After a reset a key counts again once it has been up.
class QMKeyboardDevice : public QMInputDevice {
 public:
  explicit QMKeyboardDevice(stage::Stage* stage);

  void endState() override;
  void reset() override;

 private:
  void onKeyDown(const stage::Event& event);
  void onKeyUp(const stage::Event& event);

  // Held since before the latest reset.
  std::set<int> stale_;
};

}  // namespace arcade
