#include "exerciseresults/SpellingResultsView.h"

#include "common/records/SharedExerciseResultsVO.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/QMLogger.h"
#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace exerciseresults {

using stage::Point;

namespace {

// Where everything stands, in design units.
struct Character {
  const char* asset;
  const char* sequence;
  Point place;
};
constexpr Character CHARACTERS[] = {
    {"assets.exerciseresults.BodanAsset_Default", "BodanAssetDefault", {0, 498}},
    {"assets.exerciseresults.PeepsAsset_Default", "PeepsAssetDefault", {192, 622}},
    {"assets.exerciseresults.PegsAsset_Default", "PegsAssetDefault", {302, 508}},
};
constexpr Point TROPHY{178, 148};
constexpr Point EXIT_BTN{800, 580};
constexpr Point REPEAT_BTN{800, 496};
constexpr Point PRIZE_WHEEL_BTN{800, 412};
constexpr Point POST{480, 200};
constexpr Point TITLES{500, 312};
constexpr Point FIRST_VALUE{661, 316};
constexpr double ROW_HEIGHT = 51;
constexpr Point NAME_TAG{568, 249};
constexpr Point CREDITS{541, 516};
constexpr Point POINTS{653, 516};

}  // namespace

void SpellingResultsView::setup() {
  createBackground(art("assets.exerciseresults.Background"));
  createCharacters();
  createTrophy(art("assets.exerciseresults.TrophyAsset"), TROPHY);
  createExitBtn(art("assets.exerciseresults.ExitBtn"), EXIT_BTN);
  createRepeatBtn(art("assets.exerciseresults.RepeatBtn"), REPEAT_BTN);
  createPrizeWheelBtn(art("assets.exerciseresults.PrizeWheelBtn"), PRIZE_WHEEL_BTN);
  createStaticSprite("PostAsset", art("PostAsset"), POST.x, POST.y);
  createStaticSprite("ResultTitles", art("ResultTitles"), TITLES.x, TITLES.y);
  createResultTexts();
  enable();
  common::QMLogger::debug("report header: " + common::SharedMasterExerciseVO::getInstance().reportHeader);
}

void SpellingResultsView::createCharacters() {
  for (const Character& each : CHARACTERS)
    createAnimatedSprite(each.sequence, art(each.asset), each.place.x, each.place.y);
}

void SpellingResultsView::createResultTexts() {
  const auto& results = common::SharedExerciseResultsVO::getInstance();
  Point place = FIRST_VALUE;
  for (const std::string& value : {stage::numberText(results.accuracy) + "%", results.timeString(),
                                   stage::numberText(results.numOfHintsUsed)}) {
    createText(value, place.x, place.y, {.fontSize = 30, .fontColor = DARK_GREY});
    place.y += ROW_HEIGHT;
  }
  createNameTag(NAME_TAG, 20, 84);
  createEarnings(CREDITS, POINTS);
}

}  // namespace exerciseresults
