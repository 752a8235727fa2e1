#pragma once

#include "common/tools/objects/PobObject.h"

namespace penpen {

inline constexpr common::PobObject JELLYFISH_INTRO[] = {
    {"SilvFish", 560, 185},     {"SilvFish", 723, 265},     {"SilvFish", 885, 396},
    {"SilvFish", 1048, 499},    {"SilvFish", 1211, 516},    {"SilvFish", 1373, 469},
    {"SilvFish", 1536, 389},    {"SilvFish", 1699, 312},    {"SilvFish", 1861, 272},
    {"WaterObst01", 1900, 470}, {"SilvFish", 2024, 286},    {"SilvFish", 2187, 347},
    {"WaterObst02", 2300, 205}, {"SilvFish", 2349, 431},    {"SilvFish", 2512, 505},
    {"SilvFish", 2675, 539},    {"WaterObst01", 2700, 340}, {"SilvFish", 2837, 520},
    {"SilvFish", 3000, 454},    {"WaterObst02", 3100, 610}, {"Fuel", 3200, 346},
    {"SilvFish", 3400, 271},    {"WaterObst01", 3500, 460}, {"SilvFish", 3600, 271},
    {"SilvFish", 3800, 346},    {"WaterObst02", 3900, 205}, {"SilvFish", 4000, 454},
    {"SilvFish", 4200, 529},    {"WaterObst01", 4300, 340}, {"SilvFish", 4400, 529},
    {"SilvFish", 4600, 454},    {"WaterObst02", 4700, 640}, {"SilvFish", 4800, 346},
    {"SilvFish", 5000, 271},    {"WaterObst01", 5100, 460}, {"SilvFish", 5200, 271},
    {"SilvFish", 5400, 346},    {"WaterObst02", 5500, 120}, {"Life", 5500, 560},
    {"SilvFish", 5600, 454},    {"SilvFish", 5800, 529},    {"WaterObst01", 5900, 340},
    {"SilvFish", 6000, 529},    {"SilvFish", 6200, 454},    {"WaterObst02", 6300, 690},
    {"SilvFish", 6400, 346},    {"Fuel", 6600, 271},        {"WaterObst01", 6700, 460},
    {"SilvFish", 6800, 271},    {"SilvFish", 6982, 338},    {"WaterObst02", 7100, 100},
    {"SilvFish", 7165, 435},    {"SilvFish", 7347, 515},    {"WaterObst01", 7500, 340},
    {"SilvFish", 7529, 539},    {"SilvFish", 7712, 494},    {"SilvFish", 7894, 403},
    {"WaterObst02", 7900, 575}, {"SilvFish", 8076, 311},    {"SilvFish", 8259, 262},
    {"WaterObst01", 8300, 460}, {"SilvFish", 8441, 279},    {"SilvFish", 8624, 352},
    {"SilvFish", 8806, 443},    {"SilvFish", 8988, 508},    {"WaterObst01", 9100, 320},
    {"SilvFish", 9171, 518},    {"SilvFish", 9353, 490},    {"SilvFish", 9535, 446},
    {"SilvFish", 9718, 406},    {"SilvFish", 9900, 390},    {"EndPortal", 10152, 391},
};

}  // namespace penpen
