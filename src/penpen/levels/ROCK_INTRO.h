#pragma once

#include "common/tools/objects/PobObject.h"

namespace penpen {

inline constexpr common::PobObject ROCK_INTRO[] = {
    {"SilvFish", 560, 186},    {"SilvFish", 731, 279},    {"CaveObst01", 900, 228},
    {"CaveObst01", 900, 608},  {"SilvFish", 901, 419},    {"SilvFish", 1072, 498},
    {"CaveObst01", 1236, 287}, {"CaveObst01", 1236, 667}, {"SilvFish", 1243, 475},
    {"SilvFish", 1414, 396},   {"CaveObst01", 1571, 128}, {"CaveObst01", 1571, 508},
    {"SilvFish", 1584, 313},   {"SilvFish", 1755, 280},   {"CaveObst01", 1907, 123},
    {"CaveObst01", 1907, 503}, {"SilvFish", 1926, 321},   {"CaveObst02", 2075, 550},
    {"SilvFish", 2096, 412},   {"CaveObst01", 2243, 297}, {"CaveObst01", 2243, 677},
    {"SilvFish", 2267, 496},   {"Life", 2400, 600},       {"SilvFish", 2438, 518},
    {"CaveObst01", 2579, 288}, {"CaveObst01", 2579, 668}, {"SilvFish", 2609, 464},
    {"SilvFish", 2779, 369},   {"CaveObst01", 2914, 115}, {"CaveObst01", 2914, 495},
    {"SilvFish", 2950, 294},   {"Fuel", 3050, 280},       {"SilvFish", 3150, 294},
    {"CaveObst01", 3250, 144}, {"CaveObst01", 3250, 524}, {"SilvFish", 3321, 373},
    {"CaveObst02", 3418, 281}, {"SilvFish", 3493, 472},   {"CaveObst01", 3586, 321},
    {"CaveObst01", 3586, 701}, {"SilvFish", 3664, 528},   {"RedFish", 3700, 610},
    {"SilvFish", 3836, 503},   {"CaveObst01", 3921, 272}, {"CaveObst01", 3921, 652},
    {"SilvFish", 4007, 411},   {"SilvFish", 4179, 312},   {"CaveObst01", 4257, 93},
    {"CaveObst01", 4257, 473}, {"SilvFish", 4350, 270},   {"SilvFish", 4521, 312},
    {"CaveObst01", 4593, 160}, {"CaveObst01", 4593, 540}, {"SilvFish", 4693, 411},
    {"CaveObst02", 4761, 602}, {"SilvFish", 4864, 503},   {"CaveObst01", 4929, 332},
    {"CaveObst01", 4929, 712}, {"Life", 5000, 610},       {"SilvFish", 5036, 528},
    {"SilvFish", 5207, 470},   {"CaveObst01", 5264, 248}, {"CaveObst01", 5264, 628},
    {"SilvFish", 5379, 367},   {"SilvFish", 5550, 285},   {"CaveObst01", 5600, 84},
    {"CaveObst01", 5600, 464}, {"Fuel", 5650, 270},       {"SilvFish", 5750, 285},
    {"SilvFish", 5935, 375},   {"CaveObst01", 5936, 185}, {"CaveObst01", 5936, 565},
    {"CaveObst02", 6103, 326}, {"SilvFish", 6119, 483},   {"CaveObst01", 6271, 339},
    {"CaveObst01", 6271, 719}, {"RedFish", 6300, 610},    {"SilvFish", 6304, 530},
    {"SilvFish", 6488, 482},   {"CaveObst01", 6607, 226}, {"CaveObst01", 6607, 606},
    {"SilvFish", 6673, 376},   {"SilvFish", 6858, 292},   {"CaveObst01", 6943, 90},
    {"CaveObst01", 6943, 470}, {"SilvFish", 7042, 291},   {"SilvFish", 7227, 369},
    {"CaveObst01", 7279, 207}, {"CaveObst01", 7279, 587}, {"SilvFish", 7412, 466},
    {"CaveObst02", 7446, 630}, {"SilvFish", 7596, 510},   {"Life", 7600, 590},
    {"CaveObst01", 7614, 320}, {"CaveObst01", 7614, 700}, {"SilvFish", 7781, 478},
    {"CaveObst01", 7950, 227}, {"CaveObst01", 7950, 607}, {"SilvFish", 7965, 412},
    {"SilvFish", 8150, 379},   {"EndPortal", 8442, 379},
};

}  // namespace penpen
