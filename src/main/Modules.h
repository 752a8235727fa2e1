#pragma once

#include "common/frame/ModuleTable.h"

namespace app {

// All modules of the app.
void addModules(common::ModuleTable& table);

}  // namespace app
