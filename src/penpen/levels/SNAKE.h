#pragma once

#include "common/tools/objects/PobObject.h"

namespace penpen {

inline constexpr common::PobObject SNAKE[] = {
    {"SilvFish", 560, 186},     {"WaterObst01", 850, 209},  {"WaterObst01", 850, 549},
    {"WaterObst02", 977, 292},  {"WaterObst02", 982, 660},  {"SilvFish", 1019, 485},
    {"WaterObst01", 1104, 330}, {"WaterObst01", 1113, 670}, {"WaterObst01", 1357, 244},
    {"WaterObst01", 1377, 573}, {"SilvFish", 1478, 347},    {"WaterObst01", 1611, 122},
    {"WaterObst01", 1640, 455}, {"WaterObst02", 1738, 107}, {"WaterObst02", 1772, 479},
    {"WaterObst01", 1865, 152}, {"WaterObst01", 1904, 512}, {"SilvFish", 1936, 361},
    {"Fuel", 2000, 400},        {"WaterObst01", 2119, 300}, {"WaterObst01", 2167, 662},
    {"RedFish", 2300, 580},     {"WaterObst01", 2372, 341}, {"SilvFish", 2395, 505},
    {"WaterObst01", 2431, 662}, {"WaterObst02", 2499, 283}, {"WaterObst02", 2563, 609},
    {"WaterObst01", 2626, 208}, {"WaterObst01", 2694, 506}, {"SilvFish", 2854, 274},
    {"WaterObst01", 2880, 101}, {"GoldFish", 2900, 330},    {"WaterObst01", 2958, 446},
    {"WaterObst01", 3133, 186}, {"WaterObst01", 3221, 584}, {"WaterObst02", 3260, 265},
    {"SilvFish", 3313, 472},    {"WaterObst02", 3353, 683}, {"WaterObst01", 3387, 338},
    {"WaterObst01", 3485, 700}, {"Life", 3500, 590},        {"WaterObst01", 3641, 326},
    {"WaterObst01", 3748, 605}, {"SilvFish", 3771, 419},    {"WaterObst01", 3894, 168},
    {"WaterObst01", 4012, 454}, {"WaterObst02", 4021, 106}, {"RedFish", 4100, 210},
    {"WaterObst02", 4144, 463}, {"WaterObst01", 4148, 104}, {"SilvFish", 4230, 299},
    {"WaterObst01", 4275, 491}, {"Fuel", 4400, 400},        {"WaterObst01", 4402, 231},
    {"WaterObst01", 4538, 656}, {"WaterObst01", 4656, 356}, {"SilvFish", 4689, 530},
    {"GoldFish", 4700, 470},    {"WaterObst02", 4782, 343}, {"WaterObst01", 4802, 682},
    {"WaterObst01", 4909, 289}, {"WaterObst02", 4934, 634}, {"WaterObst01", 5065, 526},
    {"SilvFish", 5148, 309},    {"WaterObst01", 5163, 132}, {"Slowmo", 5300, 330},
    {"WaterObst01", 5329, 441}, {"WaterObst01", 5417, 124}, {"WaterObst02", 5543, 187},
    {"WaterObst01", 5592, 565}, {"SilvFish", 5606, 404},    {"WaterObst01", 5670, 277},
    {"WaterObst02", 5725, 669}, {"WaterObst01", 5856, 697}, {"RedFish", 5900, 590},
    {"WaterObst01", 5924, 359}, {"SilvFish", 6065, 484},    {"WaterObst01", 6119, 623},
    {"WaterObst01", 6178, 245}, {"WaterObst02", 6304, 158}, {"WaterObst01", 6383, 464},
    {"WaterObst01", 6431, 108}, {"GoldFish", 6500, 330},    {"WaterObst02", 6515, 460},
    {"SilvFish", 6524, 271},    {"WaterObst01", 6646, 475}, {"WaterObst01", 6685, 154},
    {"Fuel", 6800, 395},        {"WaterObst01", 6910, 633}, {"WaterObst01", 6939, 308},
    {"SilvFish", 6983, 497},    {"WaterObst01", 7173, 686}, {"WaterObst01", 7193, 344},
    {"WaterObst01", 7437, 624}, {"SilvFish", 7441, 453},    {"WaterObst01", 7446, 281},
    {"WaterObst01", 7700, 217}, {"WaterObst01", 7700, 557}, {"SilvFish", 7900, 380},
    {"EndPortal", 8144, 379},
};

}  // namespace penpen
