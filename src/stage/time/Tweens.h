#pragma once

#include <vector>

#include "stage/events/Ref.h"
#include "stage/time/Service.h"
#include "stage/time/Tween.h"

namespace stage {

// Moves all running tweens; the loop calls it once a turn.
class Tweens : public Service<Tweens> {
 public:
  void run();
  bool empty() const { return running_.empty(); }

 private:
  friend class Tween;

  void add(Tween* tween);
  void remove(Tween* tween);
  // Takes the property away from every other tween that moves it.
  void claim(const Tween* winner, const std::string& property);

  std::vector<Ref<Tween>> running_;
};

}  // namespace stage
