#include "prizewheel/Prize.h"

#include "common/tools/consts/AccomplishmentConsts.h"

namespace prizewheel {

namespace {

using C = common::AccomplishmentConsts;

constexpr Prize CREDITS_5{C::MS_PRIZE_WHEEL_5_CREDITS, "5 Bonus Credits", 0};
constexpr Prize CREDITS_10{C::MS_PRIZE_WHEEL_10_CREDITS, "10 Bonus Credits", 1};
constexpr Prize CREDITS_50{C::MS_PRIZE_WHEEL_50_CREDITS, "50 Bonus Credits", 2};
constexpr Prize MINIGAME{nullptr, "Mini Game", 3};
constexpr Prize MYSTERY_ITEM{C::MS_PRIZE_WHEEL_MYSTERY_ITEM, "Mystery Item", 4};
constexpr Prize TREASURE_CHEST{C::MS_PRIZE_WHEEL_TREASURE_CHEST, "300 Bonus Credits", 5};

constexpr const Prize* PRIZES[Prize::SEGMENTS] = {
    &TREASURE_CHEST, &CREDITS_5,    &CREDITS_10, &MINIGAME,    //
    &CREDITS_5,      &MYSTERY_ITEM, &CREDITS_5,  &CREDITS_50,  //
    &CREDITS_5,      &MINIGAME,     &CREDITS_10, &CREDITS_5,   //
    &CREDITS_10,     &MINIGAME,     &CREDITS_50, &CREDITS_5,
};

}  // namespace

const Prize& Prize::ofSegment(int segment) { return *PRIZES[segment - 1]; }

}  // namespace prizewheel
