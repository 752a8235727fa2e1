#include "main/Modules.h"

#include "main/modules/Rows.h"

namespace app {

void addModules(common::ModuleTable& table) {
  for (const auto row : {
           comprehension,
           exerciseResults,
           shop,
           prizeWheel,
           spelling,
           tasks,
           turtleKnock,
       })
    table.add(row());
}

}  // namespace app
