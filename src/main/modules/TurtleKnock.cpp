#include "main/modules/ArcadeRow.h"
#include "turtleknock/module/TurtleKnockModule.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"
#include "turtleknock/records/TurtleKnockUserDataVO.h"

namespace app {

Row turtleKnock() {
  Row row = arcadeRow<::turtleknock::TurtleKnockModule, ::turtleknock::TurtleKnockUserDataVO>(
      F::LOAD_TURTLE_KNOCK_MODULE);
  row.reset = [resetRecords = row.reset] {
    resetRecords();
    ::turtleknock::TurtleKnockModuleVO::getInstance().resetVO();
  };
  return row;
}

}  // namespace app
