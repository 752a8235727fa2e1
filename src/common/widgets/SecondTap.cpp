#include "common/widgets/SecondTap.h"

#include "common/records/QMStaticVars.h"
#include "stage/input/Pointer.h"
#include "stage/time/Timers.h"

namespace common {

namespace {

constexpr double LATEST_SECOND_TAP = 400;
// In design units.
constexpr double REACH = 40;

}  // namespace

void SecondTap::ignore(stage::Stage* stage) {
  if (!stage) return;
  const auto shield = stage::make<stage::Container>();
  const double radius = REACH * QMStaticVars::scaleAmount();
  shield->graphics().fillCircle(stage::Pointer::instance().position(), radius, 0, 0);
  stage->addChild(shield);
  stage::Timers::instance().callLater(
      LATEST_SECOND_TAP, {shield.get(), [shield = shield.get()] { shield->parent()->removeChild(shield); }});
}

}  // namespace common
