#pragma once

#include "common/core/ModuleTable.h"

namespace app {

// One row for each module. What has none is not offered to a child.
void addModules(common::ModuleTable& table);

}  // namespace app
