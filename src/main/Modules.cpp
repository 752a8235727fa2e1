#include "main/Modules.h"

#include "main/modules/Rows.h"

namespace app {

void addModules(common::ModuleTable& table) {
  for (const auto row : {
           blockStack,
           books,
           comprehension,
           customSpelling,
           exerciseResults,
           koalaLaunch,
           minigames,
           penpen,
           prizeWheel,
           sheepBounce,
           shop,
           spelling,
           tasks,
           turtleKnock,
       })
    table.add(row());
}

}  // namespace app
