#pragma once

#include "common/tools/objects/PobObject.h"

namespace penpen {

inline constexpr common::PobObject SIDE_WINDER[] = {
    {"SilvFish", 540, 184},  {"SilvFish", 605, 212},     {"SilvFish", 670, 263},     {"SilvFish", 735, 330},
    {"SilvFish", 800, 400},  {"SilvFish", 866, 461},     {"SilvFish", 931, 504},     {"SilvFish", 996, 520},
    {"GoldFish", 1000, 440}, {"SilvFish", 1061, 512},    {"SilvFish", 1126, 488},    {"SilvFish", 1191, 450},
    {"SilvFish", 1256, 403}, {"SilvFish", 1321, 354},    {"SilvFish", 1386, 309},    {"SilvFish", 1451, 274},
    {"SilvFish", 1517, 254}, {"GoldFish", 1560, 330},    {"MountObst02", 1560, 520}, {"SilvFish", 1582, 251},
    {"SilvFish", 1647, 265}, {"SilvFish", 1712, 294},    {"SilvFish", 1777, 335},    {"SilvFish", 1842, 383},
    {"SilvFish", 1907, 434}, {"SilvFish", 1972, 482},    {"SilvFish", 2037, 521},    {"SilvFish", 2103, 548},
    {"SilvFish", 2168, 560}, {"GoldFish", 2180, 480},    {"MountObst02", 2180, 270}, {"SilvFish", 2233, 554},
    {"SilvFish", 2298, 531}, {"SilvFish", 2363, 494},    {"SilvFish", 2428, 447},    {"SilvFish", 2493, 394},
    {"SilvFish", 2558, 343}, {"SilvFish", 2623, 299},    {"SilvFish", 2689, 267},    {"SilvFish", 2754, 251},
    {"GoldFish", 2780, 330}, {"MountObst02", 2780, 520}, {"SilvFish", 2819, 253},    {"SilvFish", 2884, 271},
    {"SilvFish", 2949, 302}, {"SilvFish", 3014, 343},    {"SilvFish", 3079, 388},    {"SilvFish", 3144, 432},
    {"SilvFish", 3209, 468}, {"SilvFish", 3274, 492},    {"SilvFish", 3340, 500},    {"SilvFish", 3405, 491},
    {"SilvFish", 3470, 465}, {"SilvFish", 3535, 432},    {"SilvFish", 3600, 401},    {"EndPortal", 3762, 378},
};

}  // namespace penpen
