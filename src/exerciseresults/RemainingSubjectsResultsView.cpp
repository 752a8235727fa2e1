#include "exerciseresults/RemainingSubjectsResultsView.h"

#include "common/records/SharedExerciseResultsVO.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/QMLogger.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace exerciseresults {

using common::SharedExerciseResultsVO;
using stage::Point;

namespace {

// Where everything stands, in design units.
constexpr Point TROPHY{90, 240};
constexpr Point EXIT_BTN{160, 676};
constexpr Point REPEAT_BTN{402, 676};
constexpr Point PRIZE_WHEEL_BTN{644, 676};
constexpr double ICONS_X = 466;
constexpr double LABELS_X = 532;
constexpr double VALUES_X = 772;
constexpr double ACCURACY_Y = 244;
constexpr double TIME_Y = 336;
constexpr Point NAME_TAG{178, 609};
constexpr Point CREDITS{84, 91};
constexpr Point POINTS{194, 91};

constexpr double UNSET = -1;

}  // namespace

void RemainingSubjectsResultsView::setup() {
  createBackground(art("assets.remainingsubjectsreresults.Background"));
  createTrophy(art("assets.remainingsubjectsreresults.TrophyAsset"), TROPHY);
  createExitBtn(art("assets.remainingsubjectsreresults.ExitBtn"), EXIT_BTN);
  createRepeatBtn(art("assets.remainingsubjectsreresults.RepeatBtn"), REPEAT_BTN);
  createPrizeWheelBtn(art("assets.remainingsubjectsreresults.PrizeWheelBtn"), PRIZE_WHEEL_BTN);
  createResultTexts();
  enable();
  common::QMLogger::debug("report header: " + common::SharedMasterExerciseVO::getInstance().reportHeader);
}

void RemainingSubjectsResultsView::createResultTexts() {
  createAccuracyText();
  createTimeText();
  createNameTag(NAME_TAG, 20, 84);
  createEarnings(CREDITS, POINTS);
}

void RemainingSubjectsResultsView::createAccuracyText() {
  const double accuracy = SharedExerciseResultsVO::getInstance().accuracy;
  if (accuracy != UNSET)
    createRow("AccuracyIcon", ACCURACY_Y, "Accuracy:", stage::numberText(accuracy) + "%", 35);
}

void RemainingSubjectsResultsView::createTimeText() {
  const auto& results = SharedExerciseResultsVO::getInstance();
  const std::string time = results.timeString();
  if (results.totalSeconds != UNSET && !time.empty() && time != "00:00")
    createRow("TimeIcon", TIME_Y, "Time:", time, 30);
}

void RemainingSubjectsResultsView::createRow(const char* icon, double y, const char* label,
                                             const std::string& value, double fontSize) {
  createStaticSprite(std::string("RemainingSubjectsResultsView.") + icon, art(icon), ICONS_X, y);
  createText(label, LABELS_X, y, {.fontSize = fontSize, .fontColor = DARK_GREY});
  createText(value, VALUES_X, y, {.fontSize = fontSize, .fontColor = DARK_GREY});
}

}  // namespace exerciseresults
