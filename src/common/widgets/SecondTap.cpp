#include "common/widgets/SecondTap.h"

#include "common/records/QMStaticVars.h"
#include "stage/input/Pointer.h"
#include "stage/input/PointerEvent.h"
#include "stage/time/Timers.h"

namespace common {

namespace {

constexpr double LATEST_SECOND_TAP = 400;
constexpr double LATEST_TAP_ON_THE_WAY = 500;

void hold(stage::Stage* stage, const stage::Ref<stage::Container>& shield, double milliseconds) {
  // Nor does the stage hear of it, where open lists wait for a press beside them.
  shield->addEventListener(stage::PointerEvent::PRESS, shield.get(),
                           [](stage::Event& event) { event.stopPropagation(); });
  stage->addChild(shield);
  stage::Timers::instance().callLater(
      milliseconds, {shield.get(), [shield = shield.get()] { shield->parent()->removeChild(shield); }});
}

}  // namespace

void SecondTap::ignore(stage::Stage* stage, double reach) {
  if (!stage) return;
  const auto shield = stage::make<stage::Container>();
  const double radius = reach * QMStaticVars::scaleAmount();
  shield->graphics().fillCircle(stage::Pointer::instance().position(), radius, 0, 0);
  hold(stage, shield, LATEST_SECOND_TAP);
}

void SecondTap::ignoreOn(const stage::DisplayObject& tapped) {
  stage::Stage* stage = tapped.stage();
  if (!stage) return;
  const auto shield = stage::make<stage::Container>();
  shield->graphics().fillRectangle(tapped.bounds(*stage), 0, 0);
  hold(stage, shield, LATEST_SECOND_TAP);
}

void SecondTap::ignoreEverywhere(stage::Stage* stage) {
  if (!stage) return;
  const auto shield = stage::make<stage::Container>();
  shield->graphics().fillRectangle({0, 0, double(stage->stageWidth()), double(stage->stageHeight())}, 0, 0);
  hold(stage, shield, LATEST_TAP_ON_THE_WAY);
}

}  // namespace common
