#pragma once

#include "child/driver/User.h"
#include "common/tools/MathTools.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "prizewheel/Prize.h"
#include "stage/time/Random.h"

namespace prizewheel {

constexpr const char* SPIN = "SpinBtn";

// Presses the button, and has the wheel stop at that segment. The button's sounds have their share of chance
// too, so the wheel's is chosen when they have begun.
inline void spinTo(driver::User& user, stage::Stage& stage, int segment) {
  class Chance : public stage::Object {};
  const auto seed = [segment] {
    for (int seed = 0;; ++seed) {
      stage::Random::instance().seed(seed);
      if (common::MathTools::randomNumber(1, Prize::SEGMENTS) == segment)
        return stage::Random::instance().seed(seed);
    }
  };
  const auto chance = stage::make<Chance>();
  stage.addEventListener(common::ButtonComponent::CLICK, {chance.get(), seed}, true);
  user.click(SPIN);
}

}  // namespace prizewheel
