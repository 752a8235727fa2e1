#pragma once

#include "common/records/requests/Recorded.h"
#include "mvc/Command.h"

namespace common {

// Base of the commands that every core has.
using QMController = Recorded<mvc::Command>;

}  // namespace common
