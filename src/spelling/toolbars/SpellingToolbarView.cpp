/*
 * Builds the toolbar and keeps it in step with the exercise. setupMe has to run first, since it
 * makes the widgets that the other methods change. updateToolbar copies counts and position from
 * the shared exercise record, lockMe and unlockMe switch the buttons for word and sentence, and
 * exerciseCompleted writes the time back. Clicks on the buttons arrive in one handler, which tells
 * them apart by name and sends an event, opens a hanging popup, or does both.
 */
#include "spelling/toolbars/SpellingToolbarView.h"

#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/StringTool.h"
#include "common/tools/consts/ColourConsts.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/SecondTap.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "stage/input/PointerEvent.h"

namespace spelling {

using common::ButtonComponent;
using common::FteTextComponent;
using common::SharedMasterExerciseVO;
using common::TimeTool;
using stage::PointerEvent;

namespace {

constexpr const char* BACK_BTN = "BackBtn";
constexpr const char* ABC_BTN = "ABCBtn";
constexpr const char* WORD_BTN = "WordBtn";
constexpr const char* SENTENCE_BTN = "SentenceBtn";
constexpr const char* INFO_BTN = "InfoBtn";

constexpr std::uint32_t CREAM = 0xFFEED0;
// Lengths are given before scaling; the y values are multiplied by scaleAmount() where they are
// set.
constexpr double BUTTON_Y = 3;
constexpr double BACK_BTN_X = 49;
constexpr double HANGING_Y = 45;
constexpr double FIRST_PROGRESS_X = 212;
constexpr double LAST_PROGRESS_X = 377;
constexpr double SENTENCE_MARGIN = 10;
// The number of the question hangs down to here.
constexpr double SENTENCE_Y = 16;
constexpr double SENTENCE_HEIGHT = 96;
constexpr int SENTENCE_FONT_SIZE = 30;
constexpr int SMALLEST_FONT_SIZE = 12;
constexpr int MOST_COUNTED = 99;
constexpr int MINUTES_WITHOUT_A_BREAK = 60;

const std::string PACKAGE = "assets.spellingtoolbar.";

// Keeps a counter to two digits: 120 is shown as 99, while the record holds the full count.
std::string counted(int count) { return std::to_string(std::min(count, MOST_COUNTED)); }

}  // namespace

std::string_view SpellingToolbarView::viewName() const {
  return common::ViewNamesConsts::EXERCISE_TOOLBAR_VIEW;
}

// What comes later stands on top: the progress bar is seen through the strip, and chart and sentence hang
// from behind it.
void SpellingToolbarView::setupMe() {
  abcPopup_ = addHangingSprite("AbcPopup", "ABCSprite");
  sentencePopup_ = addHangingSprite("SentencePopup", "SentenceSprite");
  sentenceText_ = stage::make<FteTextComponent>();
  // Only x is settled here. The y depends on the height of the text, so writeSentence sets it each
  // time.
  sentenceText_->setX(SENTENCE_MARGIN * scaleAmount());
  sentencePopup_->addChild(sentenceText_);
  addSprite("ProgressBacking", "ProgressBacking", 391, 8);
  progressBar_ = addSprite("ProgressBarName", "ProgressBar", FIRST_PROGRESS_X, 11);
  centreXMC(addSprite("Background", "Background", 0, 0));
  addButton(BACK_BTN, 0)->setX(BACK_BTN_X * scaleAmount());
  addButton(ABC_BTN, 824);
  // The last argument lets this button and the next be deactivated, which lockMe relies on.
  wordBtn_ = addButton(WORD_BTN, 875, true);
  sentenceBtn_ = addButton(SENTENCE_BTN, 926, true);
  addButton(INFO_BTN, 977);

  const Text timeText = createText("00:00", 664, 11, {.fontSize = 19, .fontColor = CREAM});
  timeTool_ = stage::make<TimeTool>(0, 0, TimeTool::COUNT_UP, timeText, MINUTES_WITHOUT_A_BREAK);
  timeTool_->addEventListener(TimeTool::MAX_CONTINUOUS_UPTIME_REACHED, this,
                              [this] { sendEvent(SHOW_EXERCISE_TIMEOUT_QUERY); });
  questionText_ = createText(
      "question ", 468, 40,
      {.fontSize = 15, .maxWidth = 115, .fontColor = common::ColourConsts::SPELLING_TOOLBAR_PIRATE_BROWN});
  const common::TextSettings counter{
      .fontSize = 19, .maxWidth = 35, .fontColor = CREAM, .alignment = common::QMAlignment::ALIGN_RIGHT};
  correctText_ = createText("0", 220, 11, counter);
  wrongText_ = createText("0", 276, 11, counter);

  addEventListener(ButtonComponent::CLICK, this, &SpellingToolbarView::onButtonClick);
  enable();
  // The buttons for word and sentence start locked and wait for the first unlockMe.
  lockMe();
}

stage::Ref<ButtonComponent> SpellingToolbarView::addButton(const char* title, double x,
                                                           bool canBeDeactivated) {
  const auto button = createButton(title, art(PACKAGE + title), x, 0, false, canBeDeactivated);
  button->setY(BUTTON_Y * scaleAmount());
  return button;
}

SpellingToolbarView::Sprite SpellingToolbarView::addSprite(const char* title, const char* libraryClass,
                                                           double x, double y) {
  const Sprite sprite = createStaticSprite(title, art(PACKAGE + libraryClass), x, 0);
  sprite->setY(y * scaleAmount());
  return sprite;
}

// The popup starts hidden. It takes input so that a click on it can put it away, together with the
// other one.
SpellingToolbarView::Sprite SpellingToolbarView::addHangingSprite(const char* title,
                                                                  const char* libraryClass) {
  const Sprite sprite = addSprite(title, libraryClass, 0, HANGING_Y);
  centreXMC(sprite);
  sprite->setName(title);
  sprite->setVisible(false);
  sprite->setTakesInput(true);
  sprite->addEventListener(PointerEvent::CLICK, this, &SpellingToolbarView::hideHangingSprites);
  return sprite;
}

void SpellingToolbarView::startExercise() { timeTool_->start(); }
void SpellingToolbarView::stopTimer() { timeTool_->pause(); }
void SpellingToolbarView::resumeTimer() { timeTool_->resume(); }

void SpellingToolbarView::exerciseCompleted() {
  isCompleted_ = true;
  // The clock is paused before it is read, so that the seconds and the text in the record tell the
  // same time. The report is sent after this and takes its seconds from there.
  stopTimer();
  SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  exercise.totalSeconds = timeTool_->getNumOfSecondsElapsed();
  exercise.timeString = timeTool_->getTimeText();
}

void SpellingToolbarView::updateToolbar() {
  const SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  // The new index is stored while the old one is compared, so the sentence closes only when the
  // question changes. An update within the same question leaves it open.
  if (std::exchange(shownQuestion_, exercise.currentQuestionIndex) != exercise.currentQuestionIndex)
    sentencePopup_->setVisible(false);
  // The cast to int comes before the subtraction, so that no questions give -1 and not a huge
  // unsigned number.
  const int lastQuestion = static_cast<int>(exercise.number_of_questions) - 1;
  // Runs from 0 at the first question to 1 at the last. With ten questions, index 3 gives 3/9 and
  // puts the bar at 212 + 165 / 3 = 267. A single question stays at 0, which also avoids dividing
  // by zero.
  const double part = lastQuestion > 0 ? double(exercise.currentQuestionIndex) / lastQuestion : 0;
  progressBar_->setX(translateX(FIRST_PROGRESS_X + (LAST_PROGRESS_X - FIRST_PROGRESS_X) * part));
  correctText_->setText(counted(exercise.correctCount));
  wrongText_->setText(counted(exercise.wrongCount));
  questionText_->setText("question " + std::to_string(exercise.currentQuestionIndex + 1) + "/" +
                         std::to_string(exercise.number_of_questions));
}

void SpellingToolbarView::lockMe() {
  wordBtn_->deactivateMe();
  sentenceBtn_->deactivateMe();
}

void SpellingToolbarView::unlockMe() {
  const SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  if (exercise.enableWordButton) wordBtn_->activateMe();
  if (!exercise.enableSentenceButton) return;
  sentenceBtn_->activateMe();
  // A copy taken at this moment: a later change in the record counts from the next unlock that
  // gets this far.
  sentencePopupIsAllowed_ = exercise.displaySentencePopup;
}

// The sentence stays on show no longer than it is spoken.
void SpellingToolbarView::soundFinished() { sentencePopup_->setVisible(false); }

void SpellingToolbarView::onButtonClick(const stage::Event& event) {
  // The target has to be a ButtonComponent, for the cast to a reference throws on anything else.
  const std::string& button = dynamic_cast<const ButtonComponent&>(*event.target()).name();
  if (button == BACK_BTN) return sendEvent(EXIT_EXERCISE);
  if (button == ABC_BTN) return onAbcClick();
  if (button == SENTENCE_BTN) return onSentenceClick();
  if (button == WORD_BTN) return sendEvent(REPEAT_WORD);
  // What is left after the tests above is the info button; a new button needs a test of its own
  // before this line.
  hideHangingSprites();
  sendEvent(SHOW_INFO_POPUP);
}

void SpellingToolbarView::onAbcClick() {
  // Has to be read before both popups are hidden. Read afterwards it would be false each time, and
  // a second click could not close the chart.
  const bool wasShown = abcPopup_->visible();
  hideHangingSprites();
  abcPopup_->setVisible(!wasShown);
}

void SpellingToolbarView::onSentenceClick() {
  hideHangingSprites();
  if (sentencePopupIsAllowed_) {
    const SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
    // The answer is censored, as the sentence would otherwise show how to spell it.
    writeSentence(
        common::StringTool::censorWordFromSentence(exercise.currentSentence, exercise.currentCorrectAnswer));
    sentencePopup_->setVisible(true);
  }
  // Sent whether the popup is allowed or not, so the sentence can be heard in games that don't
  // show it.
  sendEvent(HEAR_SENTENCE);
}

// In the middle of its board, and as large as that allows.
void SpellingToolbarView::writeSentence(const std::string& sentence) {
  const double height = SENTENCE_HEIGHT * scaleAmount();
  // Tries 30, 28 and so on down to 12 and stops at the first size that fits the height. A sentence
  // too long even for 12 stays at 12.
  for (int fontSize = SENTENCE_FONT_SIZE; fontSize >= SMALLEST_FONT_SIZE; fontSize -= 2) {
    sentenceText_->createTextFromString(
        sentence, {.fontSize = fontSize,
                   .maxWidth = sentencePopup_->skinWidth() / scaleAmount() - 2 * SENTENCE_MARGIN,
                   .alignment = common::QMAlignment::ALIGN_CENTRE_HORIZONTAL});
    if (sentenceText_->height() <= height) break;
  }
  // Half of the free height goes above the text: at a scale of 1, a text 40 high lands at 16 + (96
  // - 40) / 2 = 44. One that is too high starts at the top edge, as max keeps the free height from
  // going below zero.
  sentenceText_->setY(SENTENCE_Y * scaleAmount() + std::max(0.0, height - sentenceText_->height()) / 2);
}

// Whoever taps twice means neither what comes to light nor the chart that was just opened.
void SpellingToolbarView::hideHangingSprites() {
  common::SecondTap::ignore(stage());
  abcPopup_->setVisible(false);
  sentencePopup_->setVisible(false);
}

void SpellingToolbarView::clearViewData() {
  // There is no clock yet if the view is cleared before setupMe has run.
  if (timeTool_) timeTool_->clearData();
  QMView::clearViewData();
}

}  // namespace spelling
