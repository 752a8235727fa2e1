#pragma once

#include "common/tools/objects/PobObject.h"

namespace penpen {

inline constexpr common::PobObject LONG_ROCKY_ROAD[] = {
    {"SilvFish", 560, 185},     {"SilvFish", 847, 343},          {"CaveObst01", 1000, 256},
    {"SilvFish", 1133, 480},    {"CaveObst02", 1262, 636},       {"SilvFish", 1420, 406},
    {"CaveObst01", 1525, 541},  {"SilvFish", 1707, 290},         {"CaveObst02", 1787, 110},
    {"SilvFish", 1993, 317},    {"CaveObst01", 2050, 154},       {"SilvFish", 2280, 429},
    {"CaveObst02", 2312, 607},  {"CaveObst01", 2423, 171, 1.99}, {"SilvFish", 2567, 433},
    {"CaveObst01", 2575, 616},  {"CaveObst02", 2837, 171},       {"SilvFish", 2853, 334},
    {"CaveObst01", 3100, 87},   {"SilvFish", 3140, 270},         {"CaveObst02", 3362, 488},
    {"SilvFish", 3427, 348},    {"CaveObst01", 3625, 631},       {"SilvFish", 3713, 479},
    {"CaveObst02", 3887, 329},  {"SilvFish", 4000, 485},         {"CaveObst01", 4150, 259},
    {"Fuel", 4200, 427},        {"SilvFish", 4450, 350},         {"CaveObst01", 4620, 614, 1.99},
    {"SilvFish", 4769, 345},    {"SilvFish", 5088, 441},         {"CaveObst01", 5200, 289},
    {"SilvFish", 5408, 500},    {"CaveObst02", 5478, 662},       {"SilvFish", 5727, 389},
    {"CaveObst01", 5757, 558},  {"CaveObst02", 6035, 110},       {"SilvFish", 6046, 280},
    {"CaveObst01", 6314, 153},  {"SilvFish", 6365, 358},         {"CaveObst02", 6592, 611},
    {"SilvFish", 6685, 457},    {"CaveObst01", 6738, 189, 1.99}, {"CaveObst01", 6871, 631},
    {"SilvFish", 7004, 408},    {"CaveObst02", 7150, 183},       {"SilvFish", 7323, 294},
    {"CaveObst01", 7429, 89},   {"SilvFish", 7642, 292},         {"CaveObst02", 7707, 484},
    {"SilvFish", 7962, 439},    {"CaveObst01", 7986, 636},       {"CaveObst02", 8264, 350},
    {"SilvFish", 8281, 519},    {"CaveObst01", 8543, 259},       {"SilvFish", 8600, 417},
    {"Fuel", 8800, 328},        {"CaveObst02", 8821, 491},       {"SilvFish", 9050, 291},
    {"CaveObst01", 9100, 479},  {"SilvFish", 9450, 346},         {"CaveObst01", 9715, 643, 1.99},
    {"SilvFish", 9850, 384},    {"CaveObst01", 10200, 306},      {"SilvFish", 10250, 503},
    {"CaveObst02", 10389, 690}, {"CaveObst01", 10578, 669},      {"SilvFish", 10650, 452},
    {"CaveObst01", 10956, 119}, {"SilvFish", 11050, 283},        {"CaveObst02", 11145, 112},
    {"CaveObst01", 11333, 518}, {"SilvFish", 11450, 387},        {"RedFish", 11500, 413},
    {"CaveObst01", 11711, 315}, {"SilvFish", 11850, 520},        {"CaveObst02", 11901, 687},
    {"CaveObst01", 12089, 650}, {"SilvFish", 12250, 387},        {"CaveObst01", 12467, 113},
    {"SilvFish", 12650, 283},   {"CaveObst02", 12657, 114},      {"CaveObst01", 12844, 528},
    {"SilvFish", 13050, 445},   {"CaveObst01", 13222, 318},      {"CaveObst02", 13413, 669},
    {"SilvFish", 13450, 491},   {"CaveObst01", 13600, 632},      {"SilvFish", 13850, 399},
    {"EndPortal", 14158, 399},
};

}  // namespace penpen
