#include "stage/device/Application.h"

#include "stage/time/Loop.h"

namespace stage {

void Application::exit() {
  if (std::exchange(exiting_, true)) return;
  dispatchEvent(Event(EXITING));
  Loop::instance().quit();
}

}  // namespace stage
