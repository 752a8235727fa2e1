#include "tasks/view/TMExerciseManager.h"

#include "common/records/FlashVarsVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/QMTracker.h"
#include "common/tools/StringTool.h"
#include "common/tools/TrophyAssignmentTool.h"
#include "tasks/module/TaskModuleVO.h"
#include "tasks/module/TaskTrackEvent.h"
#include "tasks/view/TMExerciseSelectBtnComponent.h"
#include "tasks/view/Writing.h"

namespace tasks {

using common::FlashVarsVO;
using common::VerticalListComponentTablet;
using stage::Point;

namespace {

constexpr const char* SCROLL_TRACK = "TMExerciseManager.ScrollTrack";

// In design units.
constexpr Point HEADER_TEXT{15, 25};
constexpr double PROGRESS_RIGHT_MARGIN = 35;
constexpr double PROGRESS_Y = 21;
constexpr Point LIST{15, 129};
constexpr double LIST_HEIGHT = 630;
constexpr double LIST_ROUNDING = 15;
constexpr double LIST_BOTTOM_MARGIN = 15;
constexpr double SCROLL_BAR_WIDTH = 12;
constexpr double ROW_DISTANCE = 5;

// For the scroll bar.
constexpr double BESIDE_THE_ROWS = 31;

// Letters in the header.
constexpr int MOST_LETTERS = 30;
constexpr int MOST_LETTERS_ON_4X3 = 20;

void track(const char* action, const TMExerciseObject& exercise, const stage::Value& details) {
  common::QMTracker::trackEvent(
      TaskTrackEvent(action, exercise.subject, stage::Value(exercise.exercise_key).toNumber(), details));
}

stage::Value detailsOf(const TMExerciseObject& exercise) {
  return stage::Record{{"subject", exercise.subject},
                       {"lesson_plan_exercise_id", exercise.lesson_plan_exercise_id},
                       {"task_id", exercise.task_id},
                       {"exercise_key", exercise.exercise_key},
                       {"numTimesPlayed", exercise.numTimesPlayed()}};
}

void trackPlay(const TMExerciseObject& exercise) {
  stage::Value details = detailsOf(exercise);
  if (!exercise.isComplete()) return track(TaskTrackEvent::ACTION_FIRST_PLAY, exercise, details);
  details.set("currentTrophy", common::TrophyAssignmentTool::getTrophyName(
                                   exercise.latestScore(), TaskModuleVO::getInstance().passrate));
  track(TaskTrackEvent::ACTION_REPEAT_PLAY, exercise, details);
}

}  // namespace

void TMExerciseManager::setupExerciseManagerManager(common::SpriteRipper* spriteRipper) {
  drawFrom(spriteRipper);
  TMExerciseSelectBtnComponent::ripArt(*spriteRipper);
  spriteRipper->ripSprite(art("TMExerciseScrollTrack"), SCROLL_TRACK);
  headerBacking_ = createStaticSprite("TMExerciseManager.HeaderBacking", art("TMExerciseSelectHeader"));
  headerText_ = createText("", HEADER_TEXT.x, HEADER_TEXT.y, writing(36));
  progress_ = stage::make<TMProgressComponent>();
  progress_->setupProgressComponent(spriteRipper);
  progress_->setPlace(getStageWidth() - x() - progress_->width() - PROGRESS_RIGHT_MARGIN * scaleAmount(),
                      PROGRESS_Y * scaleAmount());
  progress_->setVisible(false);
  addComponent(progress_);
}

void TMExerciseManager::populateListComponent() {
  const TaskModuleVO& tasks = TaskModuleVO::getInstance();
  clearExerciseMessage();
  clearList();
  createList();
  int doneExercises = 0;
  for (int i = 0; i < static_cast<int>(tasks.exerciseObjsAr.size()); ++i) {
    const auto row = stage::make<TMExerciseSelectBtnComponent>();
    row->setupTMExerciseSelectBtnComponent(pictures(), i, tasks.exerciseObjsAr[i]);
    list_->addToMe(row, ROW_DISTANCE);
    doneExercises += tasks.exerciseObjsAr[i]->isComplete();
  }
  if (tasks.isOnIncompleteTab) {
    progress_->updateProgress(doneExercises, static_cast<int>(tasks.exerciseObjsAr.size()));
    progress_->setVisible(true);
  }
  enableMe();
}

void TMExerciseManager::createList() {
  scrollTrack_ = createStaticSprite(SCROLL_TRACK);
  scrollTrack_->setPlace(getStageWidth() - x() - scrollTrack_->width(),
                         getStageHeight() - y() - scrollTrack_->height());
  setChildIndex(scrollTrack_, 0);
  list_ = stage::make<VerticalListComponentTablet>();
  list_->setupScrollPaneComponent(TMExerciseSelectBtnComponent::rowWidth() + BESIDE_THE_ROWS, LIST_HEIGHT,
                                  LIST_ROUNDING, LIST_BOTTOM_MARGIN);
  list_->setUnscaledScrollBarWidth(SCROLL_BAR_WIDTH);
  list_->createScrollBar(common::ColourConsts::TM_EXERCISE_SCROLL_BAR);
  const Point place = placeOnGround(LIST.x, LIST.y);
  list_->setPlace(place.x, place.y);
  list_->addEventListener(VerticalListComponentTablet::ITEM_SELECTED, this,
                          &TMExerciseManager::onExerciseSelected);
  addComponent(list_);
}

void TMExerciseManager::clearList() {
  clearSingleComponent(std::exchange(list_, nullptr), true);
  clearSingleComponent(std::exchange(scrollTrack_, nullptr), true);
  progress_->setVisible(false);
}

void TMExerciseManager::onExerciseSelected() {
  const auto* row = dynamic_cast<TMExerciseSelectBtnComponent*>(list_->selectedComponent());
  if (!row) return;
  const TMExerciseObject& exercise = *row->tmExerciseObj();
  if (!exercise.isPlayableOnThisDevice()) {
    track(TaskTrackEvent::ACTION_WRONG_DEVICE, exercise, detailsOf(exercise));
    return common::QMLogger::warning("You can't play " + exercise.subject + " exercises on tablet!");
  }
  trackPlay(exercise);
  TaskModuleVO::getInstance().indexOfChosenExerciseObj = row->arrayIndex();
  sendCustomEvent(EXERCISE_SELECTED, stage::Value(row->tmExerciseObj()));
}

void TMExerciseManager::showTaskName() {
  const TMTaskObject* task = TaskModuleVO::getInstance().chosenTaskObject();
  updateHeaderText(task ? task->name : "");
}

void TMExerciseManager::updateHeaderText(const std::string& text) {
  headerText_->setText(common::StringTool::truncateWord(
      text, FlashVarsVO::getInstance().is4x3AspectRatio() ? MOST_LETTERS_ON_4X3 : MOST_LETTERS));
}

void TMExerciseManager::showExerciseMessage(const std::string& message) {
  resetData();
  clearExerciseMessage();
  message_ = createText(message, 0, 0, writing(26));
  message_->setPlace((getStageWidth() - x() - message_->width()) / 2,
                     (getStageHeight() - headerBacking_->height() - message_->height()) / 2);
}

void TMExerciseManager::clearExerciseMessage() {
  clearSingleComponent(std::exchange(message_, nullptr), true);
}

void TMExerciseManager::resetData() {
  clearList();
  updateHeaderText("");
}

void TMExerciseManager::allowRetry() {
  if (list_) list_->preselectComponent2(nullptr);
}

}  // namespace tasks
