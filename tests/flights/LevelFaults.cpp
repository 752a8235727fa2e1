/*
 * Compares a level with its plan, tries out whether it can be flown, and gives the faults back as
 * texts; an empty list means that none was found. faultsOfRecords() looks only at the list itself:
 * bounds, order, counts and scales. faultsOfFlights() builds courses from it: one for the straight
 * lane, one for the flights that gather prizes, and one for each record that starts slow motion.
 * Plans, scales and exceptions are looked up by the level's number.
 */
#include "flights/LevelFaults.h"

#include <algorithm>
#include <set>

#include "flights/Flight.h"

namespace flights {
namespace {

using common::PobObject;
using P = PobObject;

constexpr int FIRST_WATER_LEVEL = 1 + penpen::PenpenGameRules::NUM_MOUNTAIN_LEVELS;
constexpr int FIRST_CAVE_LEVEL = FIRST_WATER_LEVEL + penpen::PenpenGameRules::NUM_WATER_LEVELS;
// They have no obstacles, or too few to bar every height.
const std::set<int> WON_BY_FLYING_STRAIGHT_ON = {1, 2, 6, 12};

// The records whose scale isn't 1, in the order in which the level must list them. A level without
// an entry here must have none.
const std::map<int, std::vector<PobObject>> SCALED = {{11,
                                                       {{P::WATER_OBST_02, 2374, 231, 1.99},
                                                        {P::WATER_OBST_02, 2730, 590, 1.99},
                                                        {P::WATER_OBST_02, 2838, 185, 1.99},
                                                        {P::WATER_OBST_02, 3215, 390, 1.99},
                                                        {P::WATER_OBST_02, 3596, 191, 1.99},
                                                        {P::WATER_OBST_02, 3958, 614, 1.99},
                                                        {P::WATER_OBST_02, 4402, 254, 1.99},
                                                        {P::WATER_OBST_02, 4714, 631, 1.99},
                                                        {P::WATER_OBST_02, 5063, 308, 3},
                                                        {P::WATER_OBST_02, 6502, 471, 4}}},
                                                      {14,
                                                       {{P::CAVE_OBST_01, 2423, 171, 1.99},
                                                        {P::CAVE_OBST_01, 4620, 614, 1.99},
                                                        {P::CAVE_OBST_01, 6738, 189, 1.99},
                                                        {P::CAVE_OBST_01, 9715, 643, 1.99}}}};

// Makes lists comparable: records count as equal when toString() writes the same for both, and
// their order matters.
std::vector<std::string> texts(const std::vector<PobObject>& records) {
  std::vector<std::string> texts;
  for (const PobObject& record : records) texts.push_back(record.toString());
  return texts;
}

}  // namespace

// The place in this list is the level's number less one: BIG_JELLYFISH stands eleventh and so gets
// the scaled records under 11. A plan put in between would shift the later ones away from their
// entries in the tables above.
const std::vector<LevelPlan> LevelPlan::ALL = {
    {"EASY_DOES_IT",
     {P::END_PORTAL, 3665, 411},
     {{P::SILV_FISH, 11}, {P::MOUNT_OBST_02, 2}, {P::MOUNT_OBST_01, 1}}},
    {"SIDE_WINDER",
     {P::END_PORTAL, 3762, 378},
     {{P::SILV_FISH, 48}, {P::GOLD_FISH, 4}, {P::MOUNT_OBST_02, 3}}},
    {"FUEL_LESSON",
     {P::END_PORTAL, 7230, 384},
     {{P::SILV_FISH, 44}, {P::MOUNT_OBST_02, 34}, {P::MOUNT_OBST_01, 2}, {P::FUEL, 2}}},
    {"GETTING_TRICKY",
     {P::END_PORTAL, 7230, 384},
     {{P::SILV_FISH, 21}, {P::MOUNT_OBST_02, 10}, {P::GOLD_FISH, 8}, {P::MOUNT_OBST_01, 5}, {P::FUEL, 3}}},
    {"STEPS", {P::END_PORTAL, 5485, 409}, {{P::MOUNT_OBST_02, 40}, {P::SILV_FISH, 8}, {P::FUEL, 1}}},
    {"ALL_SILVER_REWARD", {P::END_PORTAL, 6966, 356}, {{P::SILV_FISH, 273}, {P::FUEL, 7}}},
    {"JELLYFISH_INTRO",
     {P::END_PORTAL, 10152, 391},
     {{P::SILV_FISH, 50}, {P::WATER_OBST_01, 10}, {P::WATER_OBST_02, 8}, {P::FUEL, 2}, {P::LIFE, 1}}},
    {"DEAD_END",
     {P::END_PORTAL, 7971, 387},
     {{P::WATER_OBST_01, 101},
      {P::RED_FISH, 52},
      {P::WATER_OBST_02, 10},
      {P::GOLD_FISH, 8},
      {P::LIFE, 6},
      {P::FUEL, 2}}},
    {"SNAKE",
     {P::END_PORTAL, 8144, 379},
     {{P::WATER_OBST_01, 55},
      {P::SILV_FISH, 17},
      {P::WATER_OBST_02, 16},
      {P::FUEL, 3},
      {P::GOLD_FISH, 3},
      {P::RED_FISH, 3},
      {P::LIFE, 1},
      {P::SLOWMO, 1}}},
    {"MINEFIELD",
     {P::END_PORTAL, 8989, 377},
     {{P::SILV_FISH, 38},
      {P::GOLD_FISH, 25},
      {P::RED_FISH, 24},
      {P::WATER_OBST_01, 18},
      {P::WATER_OBST_02, 13},
      {P::FUEL, 6},
      {P::LIFE, 5},
      {P::SLOWMO, 3}}},
    {"BIG_JELLYFISH",
     {P::END_PORTAL, 7208, 386},
     {{P::SILV_FISH, 16},
      {P::WATER_OBST_02, 15},
      {P::GOLD_FISH, 8},
      {P::RED_FISH, 6},
      {P::FUEL, 4},
      {P::SLOWMO, 4},
      {P::LIFE, 2}}},
    {"ALL_GOLD", {P::END_PORTAL, 6966, 356}, {{P::GOLD_FISH, 266}, {P::FUEL, 7}, {P::LIFE, 7}}},
    {"ROCK_INTRO",
     {P::END_PORTAL, 8442, 379},
     {{P::CAVE_OBST_01, 44},
      {P::SILV_FISH, 44},
      {P::CAVE_OBST_02, 5},
      {P::LIFE, 3},
      {P::FUEL, 2},
      {P::RED_FISH, 2}}},
    {"LONG_ROCKY_ROAD",
     {P::END_PORTAL, 14158, 399},
     {{P::SILV_FISH, 40}, {P::CAVE_OBST_01, 29}, {P::CAVE_OBST_02, 18}, {P::FUEL, 2}, {P::RED_FISH, 1}}},
    {"ARCHES",
     {P::END_PORTAL, 11762, 391},
     {{P::CAVE_OBST_01, 77},
      {P::SILV_FISH, 64},
      {P::FUEL, 6},
      {P::GOLD_FISH, 5},
      {P::LIFE, 4},
      {P::RED_FISH, 4}}},
    {"MISTS",
     {P::END_PORTAL, 7764, 400},
     {{P::RED_FISH, 62},
      {P::CAVE_OBST_02, 42},
      {P::GOLD_FISH, 28},
      {P::CAVE_OBST_01, 18},
      {P::LIFE, 8},
      {P::FUEL, 5},
      {P::SILV_FISH, 4},
      {P::SLOWMO, 4}}},
};

// In cave levels the player may change between pressing and letting go every 4 frames instead of
// 6, and clearance() lets him pass closer to obstacles. A smaller rhythm also means more steps to
// search.
int rhythm(int levelNum) { return levelNum < FIRST_CAVE_LEVEL ? 6 : 4; }
double clearance(int levelNum) { return levelNum < FIRST_CAVE_LEVEL ? 10 : 5; }

std::vector<std::string> faultsOfRecords(int levelNum, penpen::Level level) {
  // The index isn't checked, so levelNum must lie between 1 and the number of plans.
  const LevelPlan& plan = LevelPlan::ALL[levelNum - 1];
  std::vector<std::string> faults;
  if (level.empty() || level.back().toString() != plan.endPortal.toString())
    faults.push_back("The last record is not " + plan.endPortal.toString());
  std::map<std::string_view, int> counts;
  std::vector<PobObject> scaled;
  double lastX = 0;
  int longSteps = 0;
  for (const PobObject& record : level) {
    ++counts[record.itemType];
    if (record.scale != 1) scaled.push_back(record);
    if (record.origX < 508 || record.origX > plan.endPortal.origX || record.origY < 31 || record.origY > 739)
      faults.push_back("Out of bounds: " + record.toString());
    // A record may lie up to 49 behind the one listed before it: 1960 after 2000 passes, 1940
    // doesn't. Level 11 may go back by up to 100 once; longSteps counts only such steps, so the
    // second is a fault. Order matters because Course puts records on stage in list order, and one
    // far behind has to wait for the one before it.
    if (const double back = lastX - record.origX;
        back > 49 && (levelNum != 11 || back > 100 || ++longSteps > 1))
      faults.push_back("Too far behind the record before it: " + record.toString());
    lastX = record.origX;
  }
  std::map<std::string_view, int> planned = plan.counts;
  planned[P::END_PORTAL] = 1;
  // Leaves the difference: 9 silver fish where 11 are planned give -2, and a type that isn't
  // planned keeps its full count.
  for (const auto& [type, count] : planned) counts[type] -= count;
  for (const auto& [type, surplus] : counts)
    if (surplus != 0) faults.push_back("Surplus of " + std::string(type) + ": " + std::to_string(surplus));
  const auto plannedScales = SCALED.find(levelNum);
  if (texts(scaled) !=
      texts(plannedScales == SCALED.end() ? std::vector<PobObject>() : plannedScales->second))
    faults.push_back("Not the scaled records of this level");
  return faults;
}

std::vector<std::string> faultsOfFlights(int levelNum, penpen::Level level) {
  std::vector<std::string> faults;
  // With clearance 0 a lane may pass as close to obstacles as it can without touching them, but it
  // still keeps off what starts slow motion. Either answer can be a fault: a lane in level 3, or
  // none in level 1.
  const auto lane = Course(level, 0).straightLane();
  if (lane.has_value() != WON_BY_FLYING_STRAIGHT_ON.contains(levelNum))
    faults.push_back(lane ? "Won by flying straight on at " + std::to_string(*lane)
                          : "No straight flight wins");
  const Course course(level, clearance(levelNum));
  const std::vector<Flight> flights = findFlights(course, rhythm(levelNum));
  // Without a flight there is nothing to say about prizes, so this fault stands alone and replaces
  // one noted above about the lane.
  if (flights.empty()) return {"Can't be won"};
  std::set<size_t> taken;
  // No single flight has to take everything; together they must take what course.prizes() lists,
  // which leaves out fuel.
  for (const Flight& flight : flights) taken.insert(flight.prizes.begin(), flight.prizes.end());
  for (const Course::Prize& prize : course.prizes())
    if (!taken.contains(prize.record)) faults.push_back("Can't be taken: " + level[prize.record].toString());
  for (size_t record = 0; record < level.size(); ++record) {
    if (level[record].itemType != P::SLOWMO) continue;
    // Slow motion changes the place of the frames that follow, so each such record needs a course
    // of its own, in which it must be taken. Only reaching the portal is asked for here, not the
    // prizes.
    const Course slowed(level, clearance(levelNum), record);
    if (!findFlight(slowed, rhythm(levelNum)))
      faults.push_back("Can't be won after taking: " + level[record].toString());
  }
  return faults;
}

}  // namespace flights
