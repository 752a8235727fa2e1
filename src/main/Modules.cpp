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
           prizeWheel,
           shop,
           spelling,
           tasks,
       })
    table.add(row());
}

}  // namespace app
