#include "penpen/levels/LevelConsts.h"

#include "flights/LevelFaults.h"

namespace penpen {
namespace {

using common::PobObject;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

class Levels : public testing::TestWithParam<int> {
 protected:
  Level level() const { return LevelConsts::LEVELS_AR[GetParam() - 1]; }
};

std::string nameOfLevel(const testing::TestParamInfo<int>& info) {
  return flights::LevelPlan::ALL[info.param - 1].name;
}

INSTANTIATE_TEST_SUITE_P(All, Levels, testing::Range(1, 17), nameOfLevel);

TEST_P(Levels, HoldsWhatItHasTo) { EXPECT_THAT(flights::faultsOfRecords(GetParam(), level()), IsEmpty()); }

TEST_P(Levels, CanBeWonAndAllInItTaken) {
  EXPECT_THAT(flights::faultsOfFlights(GetParam(), level()), IsEmpty());
}

TEST(LevelConsts, FaultsOfALevelAreFound) {
  const Level first = LevelConsts::LEVELS_AR[0];
  std::vector<PobObject> level(first.begin(), first.end());
  level.insert(level.begin() + 2, {PobObject::SILV_FISH, 1000, 31});
  EXPECT_THAT(flights::faultsOfRecords(1, level), ElementsAre("Surplus of SilvFish: 1"));
  EXPECT_THAT(flights::faultsOfFlights(1, level), ElementsAre(HasSubstr("Can't be taken")));
  for (double y = 739; y > 31; y -= 100) level.insert(level.begin() + 3, {PobObject::MOUNT_OBST_02, 1050, y});
  EXPECT_THAT(flights::faultsOfFlights(1, level), ElementsAre("Can't be won"));
}

// How many records stand at the same place in both levels.
size_t countSharedPlaces(Level one, Level other) {
  return std::ranges::count_if(one, [&](const PobObject& record) {
    return std::ranges::any_of(other, [&](const PobObject& twin) {
      return twin.origX == record.origX && twin.origY == record.origY;
    });
  });
}

TEST(LevelConsts, LevelsThatResembleOthers) {
  const auto& levels = LevelConsts::LEVELS_AR;
  EXPECT_EQ(countSharedPlaces(levels[11], levels[5]), 274u);
  std::vector<std::string> first, fourth;
  for (const PobObject& record : levels[0])
    if (record.itemType == PobObject::SILV_FISH) first.push_back(record.toString());
  for (const PobObject& record : levels[3])
    if (record.itemType == PobObject::SILV_FISH) fourth.push_back(record.toString());
  first.resize(5);
  fourth.resize(5);
  EXPECT_EQ(first, fourth);
}

TEST(LevelConsts, TogetherTheyFillTheirBounds) {
  std::vector<double> xs, ys;
  for (const Level& level : LevelConsts::LEVELS_AR) {
    for (const PobObject& record : level) {
      xs.push_back(record.origX);
      ys.push_back(record.origY);
    }
  }
  EXPECT_EQ(xs.size(), 1880u);
  EXPECT_EQ(std::pair(std::ranges::min(xs), std::ranges::max(xs)), std::pair(508.0, 14158.0));
  EXPECT_EQ(std::pair(std::ranges::min(ys), std::ranges::max(ys)), std::pair(31.0, 739.0));
}

}  // namespace
}  // namespace penpen
