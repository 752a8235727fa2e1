#include "main/Modules.h"

namespace app {

void addModules(common::ModuleTable&) {}

}  // namespace app
