#include "launcher/menu/mainmenu/YearLevelTiles.h"

#include <algorithm>
#include <span>

#include "common/tools/consts/YearLevelConsts.h"
#include "launcher/records/App1LauncherVO.h"
#include "launcher/records/FreeLearningMenuVO.h"
#include "stage/library/Library.h"

namespace launcher {

namespace {

using Y = common::YearLevelConsts;

struct Tile {
  const char* title;
  const char* sequence;
};

// The first one stands for titles that are not in the table.
constexpr Tile YEARS[] = {
    {Y::PRESCHOOL, "MainMenuNodeScrollPaneComponent.PreSchoolBtn"},
    {Y::PREP, "MainMenuNodeScrollPaneComponent.PrepBtn"},
    {Y::YEAR_1, "MainMenuNodeScrollPaneComponent.Year1Btn"},
    {Y::YEAR_2, "MainMenuNodeScrollPaneComponent.Year2Btn"},
    {Y::YEAR_3, "MainMenuNodeScrollPaneComponent.Year3Btn"},
    {Y::YEAR_4, "MainMenuNodeScrollPaneComponent.Year4Btn"},
    {Y::YEAR_5, "MainMenuNodeScrollPaneComponent.Year5Btn"},
    {Y::YEAR_6, "MainMenuNodeScrollPaneComponent.Year6Btn"},
    {Y::YEAR_7, "MainMenuNodeScrollPaneComponent.Year7Btn"},
    {Y::YEAR_8, "MainMenuNodeScrollPaneComponent.Year8Btn"},
    {Y::YEAR_9, "MainMenuNodeScrollPaneComponent.Year9Btn"},
    {Y::YEAR_10, "MainMenuNodeScrollPaneComponent.Year10Btn"},
    {Y::YEAR_11, "MainMenuNodeScrollPaneComponent.Year11Btn"},
    {Y::YEAR_12, "MainMenuNodeScrollPaneComponent.Year12Btn"},
};
constexpr Tile GRADES[] = {
    {Y::KINDERGARTEN, "MainMenuNodeScrollPaneComponent.KindergartenBtn"},
    {Y::GRADE_1, "MainMenuNodeScrollPaneComponent.Grade1Btn"},
    {Y::GRADE_2, "MainMenuNodeScrollPaneComponent.Grade2Btn"},
    {Y::GRADE_3, "MainMenuNodeScrollPaneComponent.Grade3Btn"},
    {Y::GRADE_4, "MainMenuNodeScrollPaneComponent.Grade4Btn"},
    {Y::GRADE_5, "MainMenuNodeScrollPaneComponent.Grade5Btn"},
    {Y::GRADE_6, "MainMenuNodeScrollPaneComponent.Grade6Btn"},
    {Y::GRADE_7, "MainMenuNodeScrollPaneComponent.Grade7Btn"},
    {Y::GRADE_8, "MainMenuNodeScrollPaneComponent.Grade8Btn"},
    {Y::GRADE_9, "MainMenuNodeScrollPaneComponent.Grade9Btn"},
    {Y::GRADE_10, "MainMenuNodeScrollPaneComponent.Grade10Btn"},
    {Y::GRADE_11, "MainMenuNodeScrollPaneComponent.Grade11Btn"},
    {Y::GRADE_12, "MainMenuNodeScrollPaneComponent.Grade12Btn"},
};
// By place
constexpr Tile LEVELS[] = {
    {"", "MainMenuNodeScrollPaneComponent.Level1Btn"},  {"", "MainMenuNodeScrollPaneComponent.Level2Btn"},
    {"", "MainMenuNodeScrollPaneComponent.Level3Btn"},  {"", "MainMenuNodeScrollPaneComponent.Level4Btn"},
    {"", "MainMenuNodeScrollPaneComponent.Level5Btn"},  {"", "MainMenuNodeScrollPaneComponent.Level6Btn"},
    {"", "MainMenuNodeScrollPaneComponent.Level7Btn"},  {"", "MainMenuNodeScrollPaneComponent.Level8Btn"},
    {"", "MainMenuNodeScrollPaneComponent.Level9Btn"},  {"", "MainMenuNodeScrollPaneComponent.Level10Btn"},
    {"", "MainMenuNodeScrollPaneComponent.Level11Btn"}, {"", "MainMenuNodeScrollPaneComponent.Level12Btn"},
    {"", "MainMenuNodeScrollPaneComponent.Level13Btn"},
};

bool areNumbered() { return FreeLearningMenuVO::getInstance().rootNode()->isRestricted(); }

std::span<const Tile> tiles() {
  if (areNumbered()) return LEVELS;
  if (App1LauncherVO::getInstance().subjectMenuKey() == "tablet_us") return GRADES;
  return YEARS;
}

}  // namespace

void YearLevelTiles::rip(common::SpriteRipper& spriteRipper) {
  for (const Tile& tile : tiles())
    spriteRipper.ripMovieClip(stage::Library::instance().find(tile.sequence), tile.sequence);
}

const char* YearLevelTiles::sequenceOf(std::string_view title, int index) {
  const std::span<const Tile> known = tiles();
  if (areNumbered()) return known[std::min<std::size_t>(index, known.size() - 1)].sequence;
  const auto found =
      std::find_if(known.begin(), known.end(), [&](const Tile& tile) { return tile.title == title; });
  return (found == known.end() ? known.front() : *found).sequence;
}

}  // namespace launcher
