#include "server/lessons/Milestones.h"

#include <algorithm>
#include <iterator>

namespace {

constexpr std::string_view MYSTERY_ITEM = "mystery_item";
constexpr std::string_view PRIZE_WHEEL = "prizewheel";
constexpr std::string_view MINIGAME = "minigame";  // all of them give the same

constexpr Milestone MILESTONES[] = {
    {PRIZE_WHEEL, "credits_5", 5, "", ""},
    {PRIZE_WHEEL, "credits_10", 10, "", ""},
    {PRIZE_WHEEL, "credits_50", 50, "", ""},
    {PRIZE_WHEEL, "treasure_chest", 300, "", ""},
    {PRIZE_WHEEL, MYSTERY_ITEM, 50, "", ""},
    {MINIGAME, "minigame_1", 5, "", ""},
    {MINIGAME, "minigame_2", 10, "", ""},
    {MINIGAME, "minigame_3", 20, "", ""},
    {MINIGAME, "minigame_4", 50, "", ""},
    {"penpen", "penpen_complete_no_code", 50, "Master pilot", ""},
    {"penpen", "penpen_complete_with_code", 20, "", ""},
    {"block_stack", "block_stack_rookie", 10, "", ""},
    {"block_stack", "block_stack_expert", 20, "", ""},
    {"block_stack", "block_stack_professor", 50, "", ""},
    {"turtle_knock", "turtle_knock_complete_world_1", 20, "", ""},
    {"turtle_knock", "turtle_knock_complete_world_2", 30, "", ""},
    {"turtle_knock", "turtle_knock_complete_world_3", 50, "Turtle friend", ""},
    {"sheep_bounce", "sheep_bounce_blue_sheep", 0, "", "the blue sheep"},
    {"sheep_bounce", "sheep_bounce_black_sheep", 0, "", "the black sheep"},
    {"sheep_bounce", "sheep_bounce_pink_sheep", 0, "", "the pink sheep"},
};

}  // namespace

bool Milestone::takesSpin() const { return game == PRIZE_WHEEL || game == MINIGAME; }

bool Milestone::givesItem() const { return name == MYSTERY_ITEM; }

const Milestone* findMilestone(const std::string& game, const std::string& name) {
  const auto found = std::find_if(std::begin(MILESTONES), std::end(MILESTONES), [&](const Milestone& each) {
    return name == each.name && (game == each.game || each.game == MINIGAME);
  });
  return found == std::end(MILESTONES) ? nullptr : found;
}
