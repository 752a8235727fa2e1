#pragma once

#include "common/tools/objects/PobObject.h"

namespace penpen {

inline constexpr common::PobObject STEPS[] = {
    {"SilvFish", 680, 225},     {"MountObst02", 900, 38},   {"MountObst02", 900, 417},
    {"MountObst02", 1123, 134}, {"MountObst02", 1123, 513}, {"SilvFish", 1325, 330},
    {"MountObst02", 1345, 136}, {"MountObst02", 1345, 515}, {"MountObst02", 1568, 148},
    {"MountObst02", 1568, 527}, {"MountObst02", 1791, 236}, {"MountObst02", 1791, 615},
    {"SilvFish", 1975, 430},    {"MountObst02", 2013, 236}, {"MountObst02", 2013, 615},
    {"MountObst02", 2236, 255}, {"MountObst02", 2236, 634}, {"MountObst02", 2458, 336},
    {"MountObst02", 2458, 715}, {"Fuel", 2650, 530},        {"MountObst02", 2681, 336},
    {"MountObst02", 2681, 715}, {"SilvFish", 2850, 530},    {"MountObst02", 2904, 328},
    {"MountObst02", 2904, 707}, {"MountObst02", 3126, 238}, {"MountObst02", 3126, 617},
    {"SilvFish", 3325, 430},    {"MountObst02", 3349, 236}, {"MountObst02", 3349, 615},
    {"MountObst02", 3572, 223}, {"MountObst02", 3572, 602}, {"MountObst02", 3794, 136},
    {"MountObst02", 3794, 515}, {"SilvFish", 3975, 330},    {"MountObst02", 4017, 136},
    {"MountObst02", 4017, 515}, {"MountObst02", 4239, 115}, {"MountObst02", 4239, 494},
    {"MountObst02", 4462, 31},  {"MountObst02", 4462, 410}, {"SilvFish", 4650, 225},
    {"MountObst02", 4685, 31},  {"MountObst02", 4685, 410}, {"MountObst02", 4907, 39},
    {"MountObst02", 4907, 418}, {"MountObst02", 5130, 154}, {"MountObst02", 5130, 533},
    {"SilvFish", 5250, 380},    {"EndPortal", 5485, 409},
};

}  // namespace penpen
