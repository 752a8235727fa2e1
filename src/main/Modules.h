#pragma once

#include "common/core/ModuleTable.h"

namespace app {

// All modules of the app.
void addModules(common::ModuleTable& table);

}  // namespace app
