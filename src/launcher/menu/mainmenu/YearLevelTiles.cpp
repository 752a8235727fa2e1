#include "launcher/menu/mainmenu/YearLevelTiles.h"

#include <algorithm>
#include <span>

#include "launcher/records/App1LauncherVO.h"
#include "launcher/records/FreeLearningMenuVO.h"
#include "stage/library/Library.h"

namespace launcher {

namespace {

struct Tile {
  const char* title;
  const char* sequence;
};

// The first one stands for titles that are not in the table.
constexpr Tile YEARS[] = {
    {"Preschool", "MainMenuNodeScrollPaneComponent.PreSchoolBtn"},
    {"Prep/Foundation", "MainMenuNodeScrollPaneComponent.PrepBtn"},
    {"Year 1", "MainMenuNodeScrollPaneComponent.Year1Btn"},
    {"Year 2", "MainMenuNodeScrollPaneComponent.Year2Btn"},
    {"Year 3", "MainMenuNodeScrollPaneComponent.Year3Btn"},
    {"Year 4", "MainMenuNodeScrollPaneComponent.Year4Btn"},
    {"Year 5", "MainMenuNodeScrollPaneComponent.Year5Btn"},
    {"Year 6", "MainMenuNodeScrollPaneComponent.Year6Btn"},
    {"Year 7", "MainMenuNodeScrollPaneComponent.Year7Btn"},
    {"Year 8", "MainMenuNodeScrollPaneComponent.Year8Btn"},
    {"Year 9", "MainMenuNodeScrollPaneComponent.Year9Btn"},
    {"Year 10", "MainMenuNodeScrollPaneComponent.Year10Btn"},
    {"Year 11", "MainMenuNodeScrollPaneComponent.Year11Btn"},
    {"Year 12", "MainMenuNodeScrollPaneComponent.Year12Btn"},
};
constexpr Tile GRADES[] = {
    {"Kindergarten", "MainMenuNodeScrollPaneComponent.KindergartenBtn"},
    {"Grade 1", "MainMenuNodeScrollPaneComponent.Grade1Btn"},
    {"Grade 2", "MainMenuNodeScrollPaneComponent.Grade2Btn"},
    {"Grade 3", "MainMenuNodeScrollPaneComponent.Grade3Btn"},
    {"Grade 4", "MainMenuNodeScrollPaneComponent.Grade4Btn"},
    {"Grade 5", "MainMenuNodeScrollPaneComponent.Grade5Btn"},
    {"Grade 6", "MainMenuNodeScrollPaneComponent.Grade6Btn"},
    {"Grade 7", "MainMenuNodeScrollPaneComponent.Grade7Btn"},
    {"Grade 8", "MainMenuNodeScrollPaneComponent.Grade8Btn"},
    {"Grade 9", "MainMenuNodeScrollPaneComponent.Grade9Btn"},
    {"Grade 10", "MainMenuNodeScrollPaneComponent.Grade10Btn"},
    {"Grade 11", "MainMenuNodeScrollPaneComponent.Grade11Btn"},
    {"Grade 12", "MainMenuNodeScrollPaneComponent.Grade12Btn"},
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
