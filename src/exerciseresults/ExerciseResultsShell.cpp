#include "exerciseresults/ExerciseResultsShell.h"

#include "common/records/DownloadedAssetsVO.h"
#include "common/records/SharedExerciseResultsVO.h"
#include "common/tools/TrophyAssignmentTool.h"
#include "common/tools/consts/SoundConsts.h"
#include "common/tools/events/ExerciseEvent.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/pictures/TrophySpriteComponent.h"

namespace exerciseresults {

using common::ExerciseEvent;
using common::SharedExerciseResultsVO;
using common::TrophyAssignmentTool;
using common::TrophySpriteComponent;

namespace {

constexpr std::uint32_t CREDITS_BROWN = 0x7A4E2A;
constexpr std::uint32_t POINTS_PURPLE = 0x5F3F8E;

constexpr double NAME_TAG_TILT = -3;
constexpr double NAME_TAG_OPACITY = 0.6;

}  // namespace

void ExerciseResultsShell::playTrophyVocal() {
  const auto voice = common::DownloadedAssetsVO::getInstance().retrieveSound(common::SoundConsts::SA_TROPHY);
  if (!voice) return;
  addToVocalPlaylist(voice);
  startPlayingVocalPlaylist();
}

ExerciseResultsShell::Button ExerciseResultsShell::createExitBtn(stage::LibraryClass* asset,
                                                                 const stage::Point& place) {
  return createBtn("ExerciseResultsShell.ExitBtn", asset, place, ExerciseEvent::RESULT_QUIT_EXERCISE);
}

ExerciseResultsShell::Button ExerciseResultsShell::createRepeatBtn(stage::LibraryClass* asset,
                                                                   const stage::Point& place) {
  return createBtn("ExerciseResultsShell.RepeatBtn", asset, place, ExerciseEvent::RESULT_REPEAT_EXERCISE);
}

ExerciseResultsShell::Button ExerciseResultsShell::createPrizeWheelBtn(stage::LibraryClass* asset,
                                                                       const stage::Point& place) {
  if (!SharedExerciseResultsVO::getInstance().showPrizeWheel) return nullptr;
  return createBtn("ExerciseResultsShell.PrizeWheelBtn", asset, place, ExerciseEvent::RESULT_PRIZE_WHEEL);
}

ExerciseResultsShell::Button ExerciseResultsShell::createBtn(std::string_view name,
                                                             stage::LibraryClass* asset,
                                                             const stage::Point& place, const char* event) {
  const auto button = createButton(name, asset, place.x, place.y);
  button->addEventListener(common::ButtonComponent::CLICK, this, [this, event] {
    if (!std::exchange(aButtonHasBeenClicked_, true)) sendEvent(event);
  });
  return button;
}

void ExerciseResultsShell::createTrophy(stage::LibraryClass* asset, const stage::Point& place) {
  const std::string& trophyName = SharedExerciseResultsVO::getInstance().trophyEarned;
  spriteRipper->ripMovieClip(asset, TrophySpriteComponent::TROPHY_ASSET_SEQ);
  const auto trophy = stage::make<TrophySpriteComponent>();
  trophy->setupTrophySpriteComponent(spriteRipper,
                                     TrophyAssignmentTool::getTrophyFrameByTrophyName(trophyName),
                                     translatePoint(place.x, place.y));
  addComponent(trophy);
}

void ExerciseResultsShell::createEarnings(const stage::Point& credits, const stage::Point& points) {
  const SharedExerciseResultsVO& results = SharedExerciseResultsVO::getInstance();
  createText("+" + stage::numberText(results.creditsEarned), credits.x, credits.y,
             {.fontSize = 28, .fontColor = CREDITS_BROWN});
  createText("+" + stage::numberText(results.pointsEarned), points.x, points.y,
             {.fontSize = 28, .fontColor = POINTS_PURPLE});
}

void ExerciseResultsShell::createNameTag(const stage::Point& place, double fontSize, double maxWidth) {
  const auto tag = createText("Me!", place.x, place.y,
                              {.fontSize = fontSize,
                               .maxWidth = maxWidth,
                               .alignment = common::QMAlignment::ALIGN_CENTRE_HORIZONTAL});
  tag->setRotation(NAME_TAG_TILT);
  tag->setOpacity(NAME_TAG_OPACITY);
}

}  // namespace exerciseresults
