#pragma once

#include "common/tools/objects/PobObject.h"

namespace penpen {

inline constexpr common::PobObject EASY_DOES_IT[] = {
    {"SilvFish", 578, 437},     {"SilvFish", 799, 538},  {"SilvFish", 1091, 619},
    {"MountObst02", 1368, 273}, {"SilvFish", 1347, 572}, {"SilvFish", 1570, 497},
    {"MountObst02", 1884, 650}, {"SilvFish", 1855, 448}, {"SilvFish", 2156, 446},
    {"MountObst01", 2401, 237}, {"SilvFish", 2501, 512}, {"SilvFish", 2771, 471},
    {"SilvFish", 3077, 443},    {"SilvFish", 3387, 401}, {"EndPortal", 3665, 411},
};

}  // namespace penpen
