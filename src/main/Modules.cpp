#include "main/Modules.h"

#include "main/modules/Rows.h"

namespace app {

void addModules(common::ModuleTable& table) {
  for (const auto row : {
           exerciseResults,
           spelling,
           turtleKnock,
       })
    table.add(row());
}

}  // namespace app
