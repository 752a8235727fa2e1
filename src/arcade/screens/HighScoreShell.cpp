#include "arcade/screens/HighScoreShell.h"

#include "common/tools/NumberPlaceFormatter.h"
#include "common/tools/StringTool.h"

namespace arcade {

namespace {

constexpr std::size_t ROWS = 5;
constexpr double COLUMNS[] = {75, 180, 460};
constexpr double HEADER_Y = 250;
constexpr double FIRST_ROW_Y = 300;
constexpr double ROW_HEIGHT = 55;
constexpr double FONT_SIZE = 25;
constexpr int LONGEST_NAME = 20;

}  // namespace

void HighScoreShell::createComponents() {
  createTitle("High Scores");
  writeRow({"Rank", "Name", "Score"}, HEADER_Y);
  allTimeHighScoreTextComponent_ = write("Loading...", 75, 620, FONT_SIZE, 560);
}

void HighScoreShell::writeRow(const std::array<std::string, 3>& cells, double y) {
  for (std::size_t i = 0; i < cells.size(); ++i) write(cells[i], COLUMNS[i], y, FONT_SIZE, 0);
}

void HighScoreShell::showLeaderboard(const std::vector<common::ArcadeLeaderboardObject>& leaders) {
  for (std::size_t i = 0; i < std::min(ROWS, leaders.size()); ++i)
    writeRow({common::NumberPlaceFormatter::ordinalise(static_cast<int>(i) + 1),
              common::StringTool::truncateWord(leaders[i].userName, LONGEST_NAME),
              stage::numberText(leaders[i].score) + game().scoreUnit},
             FIRST_ROW_Y + static_cast<double>(i) * ROW_HEIGHT);
  populateAllTimeHighScore();
}

void HighScoreShell::populateAllTimeHighScore() {
  const double best = game().userData().allTimeHighScore();
  allTimeHighScoreTextComponent_->setText("My High Score: " + stage::numberText(best) + game().scoreUnit);
}

}  // namespace arcade
