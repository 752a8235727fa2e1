#pragma once

#include "common/tools/objects/PobObject.h"

namespace penpen {

inline constexpr common::PobObject FUEL_LESSON[] = {
    {"SilvFish", 560, 189},     {"SilvFish", 670, 258},     {"SilvFish", 780, 366},
    {"SilvFish", 890, 462},     {"MountObst02", 950, 307},  {"SilvFish", 1000, 500},
    {"SilvFish", 1110, 486},    {"MountObst02", 1127, 666}, {"SilvFish", 1220, 446},
    {"MountObst02", 1305, 220}, {"SilvFish", 1330, 392},    {"SilvFish", 1440, 340},
    {"MountObst02", 1482, 508}, {"SilvFish", 1550, 302},    {"MountObst01", 1650, 610},
    {"MountObst02", 1659, 105}, {"SilvFish", 1660, 290},    {"SilvFish", 1770, 309},
    {"MountObst02", 1836, 519}, {"SilvFish", 1880, 354},    {"SilvFish", 1990, 413},
    {"MountObst02", 2014, 241}, {"SilvFish", 2100, 470},    {"MountObst02", 2191, 689},
    {"Fuel", 2300, 520},        {"MountObst02", 2368, 328}, {"SilvFish", 2500, 466},
    {"MountObst02", 2545, 627}, {"SilvFish", 2610, 404},    {"SilvFish", 2720, 340},
    {"MountObst02", 2723, 153}, {"SilvFish", 2830, 290},    {"MountObst02", 2900, 459},
    {"SilvFish", 2940, 270},    {"SilvFish", 3050, 285},    {"MountObst02", 3077, 109},
    {"SilvFish", 3160, 331},    {"MountObst02", 3255, 572}, {"SilvFish", 3270, 397},
    {"SilvFish", 3380, 463},    {"MountObst02", 3432, 304}, {"SilvFish", 3490, 512},
    {"SilvFish", 3600, 530},    {"MountObst02", 3609, 715}, {"SilvFish", 3710, 513},
    {"MountObst02", 3786, 300}, {"SilvFish", 3820, 468},    {"SilvFish", 3930, 407},
    {"MountObst02", 3964, 573}, {"SilvFish", 4040, 347},    {"MountObst02", 4141, 121},
    {"Fuel", 4250, 290},        {"MountObst02", 4318, 482}, {"SilvFish", 4450, 344},
    {"MountObst02", 4495, 183}, {"SilvFish", 4642, 455},    {"MountObst02", 4673, 657},
    {"SilvFish", 4835, 534},    {"MountObst02", 4850, 351}, {"SilvFish", 5027, 516},
    {"MountObst02", 5027, 701}, {"MountObst02", 5205, 238}, {"SilvFish", 5219, 414},
    {"MountObst02", 5382, 506}, {"SilvFish", 5412, 308},    {"MountObst01", 5550, 600},
    {"MountObst02", 5559, 95},  {"SilvFish", 5604, 284},    {"MountObst02", 5736, 510},
    {"SilvFish", 5796, 355},    {"MountObst02", 5914, 237}, {"SilvFish", 5988, 463},
    {"MountObst02", 6091, 689}, {"SilvFish", 6181, 519},    {"MountObst02", 6268, 332},
    {"SilvFish", 6373, 500},    {"MountObst02", 6445, 668}, {"SilvFish", 6565, 447},
    {"MountObst02", 6623, 245}, {"SilvFish", 6758, 397},    {"MountObst02", 6800, 576},
    {"SilvFish", 6950, 384},    {"EndPortal", 7230, 384},
};

}  // namespace penpen
