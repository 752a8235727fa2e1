/*
 * Puts off a throw by a random delay, then sends the event on which the view launches this
 * penguin's treasure anew, and plays the gesture.
 */
#include "minigames/treasurecrab/BackgroundPenguinComponent.h"

#include "stage/time/Random.h"
#include "stage/time/Timers.h"

namespace minigames {

namespace {

// In ms.
constexpr double LONGEST_DELAY = 5;

}  // namespace

void BackgroundPenguinComponent::throwItem() {
  stage::Timers::instance().callLater(LONGEST_DELAY * stage::Random::instance().next(),
                                      {this, [this] {
                                         sendEvent(THROW_NEW_BACKGROUND_TREASURE);
                                         gesture();
                                       }});
}

}  // namespace minigames
