#include "tasks/view/TMExerciseSelectBtnComponent.h"

#include "common/records/FlashVarsVO.h"
#include "common/tools/TrophyAssignmentTool.h"
#include "common/tools/consts/LayoutConsts.h"
#include "common/widgets/pictures/TrophySpriteComponent.h"
#include "tasks/module/TaskConsts.h"
#include "tasks/module/TaskModuleVO.h"
#include "tasks/view/TMSubjectFlagComponent.h"
#include "tasks/view/Writing.h"

namespace tasks {

using common::FlashVarsVO;
using common::TrophyAssignmentTool;
using common::TrophySpriteComponent;

namespace {

constexpr const char* ROW = "TMExerciseSelectBtnComponent.ExerciseSelectBtn";
constexpr const char* OVERLAY = "TMExerciseSelectBtnComponent.Overlay";
constexpr const char* PLAY_ICON = "TMExerciseSelectBtnComponent.PlayIcon";
constexpr const char* REPLAY_ICON = "TMExerciseSelectBtnComponent.ReplayIcon";
constexpr const char* BROWSER_EXERCISE_ICON = "TMExerciseSelectBtnComponent.BrowserExerciseIcon";
constexpr const char* STATUS_STRIP = "TMStatusStripComponent.StatusStrip";

// In design units.
constexpr double UNSCALED_WIDTH_OF_SKINNY_BACKING = 649;
constexpr double UNSCALED_WIDTH_OF_BROWSER_BACKING = 879;
constexpr double UNSCALED_WIDTH_OF_DEFAULT_BACKING = 904;
constexpr double UNSCALED_TROPHY_X = 24;
constexpr double UNSCALED_TROPHY_Y = 14;
constexpr double MARGIN = 14;
constexpr double BROWSER_EXERCISE_ICON_Y = 22;
constexpr double SKINNY_UNSCALED_MAX_WIDTH = 440;
constexpr double DEFAULT_UNSCALED_MAX_WIDTH = 719;
// Trophy and flag, with their margins.
constexpr double WIDTH_BESIDE_LABEL = 160;
constexpr int LABEL_LINES = 2;

constexpr int INCOMPLETE_FRAME_NUM = 0;
constexpr int COMPLETE_FRAME_NUM = 1;

double labelWidth() {
  if (FlashVarsVO::getInstance().isSkinnyAspectRatio()) return SKINNY_UNSCALED_MAX_WIDTH;
  return std::min(DEFAULT_UNSCALED_MAX_WIDTH, TMExerciseSelectBtnComponent::rowWidth() - WIDTH_BESIDE_LABEL);
}

int trophyFrame(const TMExerciseObject& exercise) {
  if (!exercise.isComplete()) return TrophyAssignmentTool::TROPHY_NOT_ATTEMPTED_FRAME;
  const double passrate = TaskModuleVO::getInstance().passrate;
  if (passrate == -1) return TrophyAssignmentTool::TROPHY_NO_AWARD_FRAME;
  return TrophyAssignmentTool::getTrophyFrame(exercise.latestScore(), passrate);
}

}  // namespace

double TMExerciseSelectBtnComponent::rowWidth() {
  const FlashVarsVO& device = FlashVarsVO::getInstance();
  if (device.isSkinnyAspectRatio()) return UNSCALED_WIDTH_OF_SKINNY_BACKING;
  if (device.isBrowserAspectRatio()) return UNSCALED_WIDTH_OF_BROWSER_BACKING;
  const double missing = common::LayoutConsts::ORIG_ARTWORK_X_RES - getStageWidth() / scaleAmount();
  return UNSCALED_WIDTH_OF_DEFAULT_BACKING - missing;
}

void TMExerciseSelectBtnComponent::ripArt(common::SpriteRipper& spriteRipper) {
  const double factor = rowWidth() / UNSCALED_WIDTH_OF_DEFAULT_BACKING;
  spriteRipper.ripButton(art("TMExerciseSelectBtn"), ROW, factor, 1, false);
  spriteRipper.ripSprite(art("TMExerciseSelectOverlay"), OVERLAY, factor, 1, false);
  spriteRipper.ripSprite(art("TMPlayIcon"), PLAY_ICON);
  spriteRipper.ripSprite(art("TMReplayIcon"), REPLAY_ICON);
  spriteRipper.ripSprite(art("TMBrowserExerciseIcon"), BROWSER_EXERCISE_ICON);
  spriteRipper.ripMovieClip(art("TMExerciseTrophy"), TrophySpriteComponent::TROPHY_ASSET_SEQ);
  spriteRipper.ripMovieClip(art("TMSubjectCircle"), TMSubjectFlagComponent::SUBJECT_FLAG);
  spriteRipper.ripMovieClip(art("TMExerciseStatusStrip"), STATUS_STRIP);
}

void TMExerciseSelectBtnComponent::setupTMExerciseSelectBtnComponent(
    common::SpriteRipper* spriteRipper, int index, const stage::Ref<TMExerciseObject>& exercise) {
  setupButtonComponent(spriteRipper, ROW);
  setupLockedAnimAr();
  setArrayIndex(index);
  tmExerciseObj_ = exercise;
  const auto strip = createAnimatedSprite(STATUS_STRIP);
  strip->overrideCurAnimFrame(exercise->isComplete() ? COMPLETE_FRAME_NUM : INCOMPLETE_FRAME_NUM);
  strip->freezeAnim();
  createTrophy();
  createLabel();
  createMarker();
  if (exercise->isPlayableOnThisDevice()) {
    sign_ = createStaticSprite(exercise->isComplete() ? REPLAY_ICON : PLAY_ICON,
                               {UNSCALED_TROPHY_X, UNSCALED_TROPHY_Y});
    sign_->setVisible(false);
  } else {
    createStaticSprite(OVERLAY);
  }
}

void TMExerciseSelectBtnComponent::createTrophy() {
  const auto trophy = stage::make<TrophySpriteComponent>();
  trophy->setupTrophySpriteComponent(pictures(), trophyFrame(*tmExerciseObj_),
                                     placeOnGround(UNSCALED_TROPHY_X, UNSCALED_TROPHY_Y));
  addComponent(trophy);
  labelX_ = trophy->x() + trophy->width() + MARGIN * scaleAmount();
}

void TMExerciseSelectBtnComponent::createLabel() {
  const std::string unplayable =
      playingOnComputer() ? TaskConsts::UNPLAYABLE_EXERCISE_MESSAGE : TaskConsts::DESKTOP_EXERCISE_MESSAGE;
  const auto label = stage::make<common::FteTextComponent>(0, labelWidth(), false, LABEL_LINES);
  label->setAutoTruncate(true);
  label->createTextFromString(tmExerciseObj_->isPlayableOnThisDevice() ? tmExerciseObj_->title : unplayable,
                              writing(24));
  label->setPlace(labelX_, (skinHeight() - label->height()) / 2);
  addComponent(label);
}

void TMExerciseSelectBtnComponent::createMarker() {
  if (!tmExerciseObj_->isPlayableOnThisDevice()) {
    const auto icon = createStaticSprite(BROWSER_EXERCISE_ICON, {0, BROWSER_EXERCISE_ICON_Y});
    return icon->setX(leftOfRightEdge(*icon));
  }
  const auto flag = stage::make<TMSubjectFlagComponent>();
  flag->setupSubjectFlagComponent(pictures(), tmExerciseObj_->subject, tmExerciseObj_->location);
  flag->setPlace(leftOfRightEdge(*flag), MARGIN * scaleAmount());
  addComponent(flag);
}

double TMExerciseSelectBtnComponent::leftOfRightEdge(const common::QMComponent& marker) const {
  return skinWidth() - MARGIN * scaleAmount() - marker.width();
}

void TMExerciseSelectBtnComponent::gotoDefaultFrame() {
  ButtonComponent::gotoDefaultFrame();
  if (sign_) sign_->setVisible(false);
}

void TMExerciseSelectBtnComponent::gotoRollOverFrame() {
  if (!sign_) return;
  ButtonComponent::gotoRollOverFrame();
  sign_->setVisible(true);
}

void TMExerciseSelectBtnComponent::gotoMouseDownFrame() {
  if (!sign_) return;
  ButtonComponent::gotoMouseDownFrame();
  sign_->setVisible(true);
}

void TMExerciseSelectBtnComponent::clearComponentData() {
  sign_ = nullptr;
  ButtonComponent::clearComponentData();
}

}  // namespace tasks
