/*
 * Holds the fixed table of what can fall, with points, damage and sound, and a second table of how
 * likely each kind is and how that changes. The view chooses a name by chance, of() turns it into
 * an entry of the first table, and the entry's position there is its picture. The two tables are
 * joined by name, so their orders may differ.
 */
#include "minigames/treasurecrab/TreasureKind.h"

#include <algorithm>

#include "common/tools/consts/SoundEffectConsts.h"

namespace minigames {

namespace {

using K = TreasureKind;
using S = common::SoundEffectConsts;

// In the order of their pictures.
constexpr K KINDS[] = {
    {K::TYPE_SILVER_COIN, 5, 0, S::TREASURE_CRAB_COIN_SOUND_4},
    {K::TYPE_GOLD_COIN, 10, 0, S::TREASURE_CRAB_COIN_SOUND_4},
    {K::TYPE_GEM_RED, 10, 0, S::TREASURE_CRAB_COIN_SOUND_1},
    {K::TYPE_GEM_BLUE, 20, 0, S::TREASURE_CRAB_COIN_SOUND_1},
    {K::TYPE_GEM_GREEN, 50, 0, S::TREASURE_CRAB_COIN_SOUND_1},
    {K::TYPE_GEM_ORANGE, 75, 0, S::TREASURE_CRAB_COIN_SOUND_2},
    {K::TYPE_GEM_PURPLE, 100, 0, S::TREASURE_CRAB_COIN_SOUND_2},
    {K::TYPE_GEM_SAPHIRE, 250, 0, S::TREASURE_CRAB_COIN_SOUND_3},
    {K::TYPE_GEM_DIAMOND, 500, 0, S::TREASURE_CRAB_COIN_SOUND_3},
    {K::TYPE_BOMB, 0, 5, S::TREASURE_CRAB_BOMB_SOUND},
    {K::TYPE_STALACTITE, 0, 2, S::TREASURE_CRAB_ROCK_SOUND},
    {K::TYPE_ROCK, 0, 1, S::TREASURE_CRAB_ROCK_SOUND},
    {K::TYPE_BOULDER, 0, 3, S::TREASURE_CRAB_ROCK_SOUND},
    {K::TYPE_CUP, 100, 0, S::TREASURE_CRAB_COIN_SOUND_5},
    {K::TYPE_NECKLACE, 500, 0, S::TREASURE_CRAB_COIN_SOUND_5},
};

// Each row has the starting weight and a function of the second s and the present weight now,
// which gives the change. For the green gem, s = 4 and now = 26 give 1, but s = 5 gives 0, and so
// does a weight of 50. Bombs start at 0 and gain from second 41.
const std::vector<Chances::Kind> CHANCES = {
    {K::TYPE_SILVER_COIN, 100, [](int, int) { return -2; }},
    {K::TYPE_GOLD_COIN, 100, [](int, int) { return -1; }},
    {K::TYPE_GEM_RED, 50, [](int, int) { return -1; }},
    {K::TYPE_GEM_BLUE, 40, [](int, int) { return 0; }},
    {K::TYPE_GEM_GREEN, 25, [](int s, int now) { return int(s % 2 == 0 && now < 50); }},
    {K::TYPE_GEM_ORANGE, 10, [](int s, int now) { return int(s > 30 && now < 25); }},
    {K::TYPE_GEM_PURPLE, 5, [](int s, int now) { return int(s > 45 && now < 15); }},
    {K::TYPE_GEM_SAPHIRE, 1, [](int s, int) { return int(s % 15 == 0); }},
    {K::TYPE_GEM_DIAMOND, 1, [](int s, int) { return int(s % 30 == 0); }},
    {K::TYPE_CUP, 1, [](int, int) { return 1; }},
    {K::TYPE_NECKLACE, 1, [](int s, int) { return int(s % 30 == 0); }},
    {K::TYPE_BOMB, 0, [](int s, int) { return int(s > 40); }},
    {K::TYPE_STALACTITE, 0, [](int, int) { return 2; }},
    {K::TYPE_ROCK, 50, [](int, int) { return -1; }},
    {K::TYPE_BOULDER, 0, [](int s, int) { return int(s > 20); }},
};

}  // namespace

Chances TreasureKind::chances() { return {CHANCES, TYPE_SILVER_COIN}; }

const TreasureKind& TreasureKind::of(std::string_view name) {
  // The name must be in KINDS, because the result is dereferenced unchecked. The string_view makes
  // the comparison go by text instead of by pointer.
  return *std::ranges::find(KINDS, name, [](const K& kind) { return std::string_view(kind.name); });
}

// Works on entries of KINDS themselves, not on copies, since it subtracts addresses. The bomb,
// tenth in the table, gives 9.
int TreasureKind::frame() const { return static_cast<int>(this - KINDS); }

}  // namespace minigames
