/*
 * Builds the results screen of an exercise: trophy, name tag, four result values and the buttons
 * that lead on. The values are read from SharedExerciseResultsVO during setup, so they must be
 * complete by then. Values and buttons are gathered in boxes, and each box is placed and tilted as
 * a whole to follow the board.
 */
#include "exerciseresults/ComprehensionResultsView.h"

#include "common/records/SharedExerciseResultsVO.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/FteLineComponent.h"

namespace exerciseresults {

using stage::Point;

namespace {

// Where everything stands, in design units; the board with the numbers hangs at this angle.
constexpr Point TROPHY{182, 272};
constexpr Point NAME_TAG{261, 550};
constexpr Point EXIT_BTN{16, 14};
constexpr Point RESULTS{751, 235};
constexpr Point WAYS_ON{592, 440};
constexpr double TILT = -3;

constexpr double ROW_HEIGHT = 40;
constexpr double WAYS_ON_WIDTH = 300;
constexpr double WAYS_ON_SPACING = 20;
constexpr std::uint32_t WHITE = 0xFFFFFF;

}  // namespace

void ComprehensionResultsView::setup() {
  createBackground(art("ResultViewBackground"));
  createTrophy(art("ResultTrophies"), TROPHY);
  createNameTag(NAME_TAG, 15, 70);
  createResultTexts();
  // In the corner of the screen, however wide it is.
  createExitBtn(art("ResultBackBtn"), EXIT_BTN)->setX(EXIT_BTN.x * scaleAmount());
  createWaysOn();
  enable();
}

void ComprehensionResultsView::createResultTexts() {
  const auto& results = common::SharedExerciseResultsVO::getInstance();
  const auto column = stage::make<common::VBox>();
  // No captions are written here, so only the order tells the values apart: accuracy, time,
  // points, credits. An accuracy of 80 becomes "80%".
  for (const std::string& value :
       {stage::numberText(results.accuracy) + "%", results.timeString(),
        stage::numberText(results.pointsEarned), stage::numberText(results.creditsEarned)}) {
    const auto row = stage::make<common::FteLineComponent>(0, 0, ROW_HEIGHT);
    row->addWordToLine(value, {.fontSize = 25, .colour = WHITE});
    column->addComponent(row);
  }
  column->setPosition(placeOnGround(RESULTS.x, RESULTS.y));
  // Turning the column and not each row keeps the rows in line with one another.
  column->setRotation(TILT);
  addComponent(column);
}

void ComprehensionResultsView::createWaysOn() {
  const auto row = stage::make<common::HBox>(WAYS_ON_SPACING, WAYS_ON_WIDTH);
  // Centred, so that the row also looks right with a single button.
  row->applyStyle(common::QMAlignment::ALIGN_CENTRE_HORIZONTAL);
  for (const Button& button :
       {createRepeatBtn(art("ResultRepeatBtn"), {}), createPrizeWheelBtn(art("ResultPrizeWheelBtn"), {})}) {
    // Either button may be missing, and then the row does without it.
    if (!button) continue;
    // Takes the button off this view's own list before the row takes it over, so that it doesn't
    // belong to both.
    removeFromComponentsAr(button);
    row->addComponent(button);
  }
  row->setPosition(placeOnGround(WAYS_ON.x, WAYS_ON.y));
  row->setRotation(TILT);
  addComponent(row);
}

}  // namespace exerciseresults
