#pragma once

#include "common/tools/objects/PobObject.h"

namespace penpen {

inline constexpr common::PobObject GETTING_TRICKY[] = {
    {"SilvFish", 578, 437},     {"SilvFish", 799, 538},     {"SilvFish", 1091, 619},
    {"SilvFish", 1347, 572},    {"MountObst02", 1347, 330}, {"MountObst02", 1347, 180},
    {"SilvFish", 1570, 497},    {"SilvFish", 1750, 451},    {"SilvFish", 2097, 266},
    {"GoldFish", 2200, 170},    {"MountObst01", 2200, 450}, {"MountObst02", 2200, 640},
    {"SilvFish", 2443, 323},    {"Fuel", 2700, 440},        {"SilvFish", 2790, 504},
    {"GoldFish", 2900, 600},    {"MountObst01", 2900, 270}, {"MountObst02", 2900, 120},
    {"SilvFish", 3137, 446},    {"SilvFish", 3483, 249},    {"GoldFish", 3600, 150},
    {"MountObst01", 3600, 450}, {"MountObst02", 3600, 650}, {"SilvFish", 3830, 310},
    {"Fuel", 3950, 400},        {"SilvFish", 4177, 535},    {"GoldFish", 4300, 640},
    {"MountObst02", 4300, 350}, {"MountObst02", 4300, 220}, {"SilvFish", 4523, 500},
    {"SilvFish", 4870, 322},    {"GoldFish", 5000, 220},    {"MountObst01", 5000, 520},
    {"MountObst02", 5000, 690}, {"SilvFish", 5217, 357},    {"Fuel", 5350, 430},
    {"SilvFish", 5563, 536},    {"GoldFish", 5700, 640},    {"MountObst01", 5700, 300},
    {"SilvFish", 5910, 502},    {"SilvFish", 6257, 308},    {"GoldFish", 6400, 200},
    {"MountObst02", 6400, 480}, {"MountObst02", 6400, 620}, {"SilvFish", 6603, 307},
    {"GoldFish", 6900, 500},    {"SilvFish", 6950, 382},    {"EndPortal", 7230, 384},
};

}  // namespace penpen
