#include "main/modules/ArcadeRow.h"
#include "turtleknock/module/TurtleKnockModule.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"

namespace app {

Row turtleKnock() {
  return arcadeRow<::turtleknock::TurtleKnockModule, ::turtleknock::TurtleKnockUserDataVO>(
      F::LOAD_TURTLE_KNOCK_MODULE);
}

}  // namespace app
