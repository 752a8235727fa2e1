#include "minigames/shell/MinigameShell.h"

#include "common/records/AccomplishmentVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/keys/KeyPollTool.h"
#include "common/tools/sound/SoundManager.h"
#include "common/widgets/SecondTap.h"
#include "common/widgets/pictures/ExerciseAssetBuilder.h"
#include "minigames/module/MinigameModuleVO.h"
#include "minigames/shell/EndGamePopup.h"
#include "minigames/shell/StartGamePopup.h"
#include "stage/input/Keys.h"

namespace minigames {

using common::AccomplishmentConsts;
using common::QMLogger;
using common::TouchObject;

namespace {

constexpr const char* INSTRUCTIONS = "Instructions";
constexpr const char* ACHIEVEMENT = "Achievement";
constexpr double HOT_SPOTS_Y = 500;
constexpr int MOST_STEERING = static_cast<int>(MinigameShell::MAX_SPEED / MinigameShell::ACCEL + 0.5);

constexpr common::ExerciseSound COUNTDOWN_SOUNDS[] = {
    {"SFX_CountdownCount", common::SoundEffectConsts::COUNTDOWN_COUNT},
    {"SFX_CountdownGo", common::SoundEffectConsts::COUNTDOWN_GO},
};

class MinigameAssetBuilder : public common::ExerciseAssetBuilder {
 public:
  explicit MinigameAssetBuilder(const Minigame& minigame)
      : ExerciseAssetBuilder(minigame.assetBuilderName, minigame.assets) {
    for (const std::string key : {INSTRUCTIONS, ACHIEVEMENT})
      classListObj[key] = "assets." + std::string(minigame.package) + "." + key;
  }
};

}  // namespace

// ---- From the instructions to the play

void MinigameShell::precacheSoundEffects() {
  soundManager().addToSFXLibrary(minigame_.sounds);
  soundManager().addToSFXLibrary(COUNTDOWN_SOUNDS);
  QMView::precacheSoundEffects();
}

void MinigameShell::setupAssetBuilder() {
  assetBuilder = stage::make<MinigameAssetBuilder>(minigame_);
  QMView::setupAssetBuilder();
}

void MinigameShell::onStoreClassDefsSuccessful() {
  buildGame();
  showInstructions();
}

void MinigameShell::buildGame() {
  for (stage::Ref<stage::Container>* layer : {&gameStage_, &uiStage_}) {
    *layer = stage::make<stage::Container>();
    addChild(*layer);
  }
  if (!playingOnComputer()) createHotSpots();
  createMultiTouchInputController();
  createToolbar();
  ripAssets(minigame_.assets);
}

MinigameShell::Ground MinigameShell::ground() {
  return {gameStage_ ? gameStage_.get() : this, translatePoint(0, 0)};
}

void MinigameShell::createBackground(stage::LibraryClass* backgroundAssetClass) {
  QMView::createBackground(backgroundAssetClass);
  if (backgroundAsset) gameStage_->addChildAt(backgroundAsset, 0);
}

void MinigameShell::addTo(stage::Container* layer, common::QMComponent* component) {
  componentsAr.push_back(component);
  layer->addChild(component);
}

void MinigameShell::createHotSpots() {
  for (const char* name : {HOT_SPOTS_NAME_LEFT, HOT_SPOTS_NAME_RIGHT}) {
    const auto hotSpot = createAnimatedSprite(name, art(name));
    uiStage_->addChild(hotSpot);
    hotSpot->setY(HOT_SPOTS_Y * scaleAmount());
    name == HOT_SPOTS_NAME_LEFT ? alignMCToLeft(hotSpot) : alignMCToRight(hotSpot);
  }
}

void MinigameShell::createToolbar() {
  toolbar_ = stage::make<MiniGameToolbarComponent>();
  toolbar_->setupMiniGameToolbar(spriteRipper);
  toolbar_->setCurrentLives(currentLives);
  addTo(this, toolbar_);
  toolbar_->setX(getStageWidth() - toolbar_->skinWidth());
}

void MinigameShell::showInstructions() {
  popup_.open(stage::make<StartGamePopup>(), this)
      ->setupStartGamePopup(assetBuilder->getRef(INSTRUCTIONS), {this, &MinigameShell::startGame});
}

void MinigameShell::startGame() {
  popup_.clear();
  countdown_ = stage::make<GameCountdownComp>();
  countdown_->setupGameCountdownComp(spriteRipper, {this, &MinigameShell::onCountdownComplete});
  countdown_->countDown();
  addTo(this, countdown_);
  centreMC(countdown_);
  countdown_->enableMe();
}

void MinigameShell::onCountdownComplete() {
  clearSingleComponent(std::exchange(countdown_, nullptr), true);
  toolbar_->startTimer();
  gameStarted_ = true;
  enable();
}

void MinigameShell::enable() {
  if (gameStarted_) QMView::enable();
}

void MinigameShell::reactivate() {
  QMView::reactivate();
  if (countdown_) countdown_->enableMe();
}

void MinigameShell::viewEnterFrameLoop(stage::Event& event) {
  QMView::viewEnterFrameLoop(event);
  gameLoop();
}

void MinigameShell::gameLoop() { toolbar_->setCurrentLives(currentLives); }

void MinigameShell::clearViewData() {
  popup_.clear();
  touches_.clear();
  QMView::clearViewData();
}

// ---- The end

int MinigameShell::getLevelFromScore(int score) const {
  int level = 0;
  for (const int threshold : minigame_.thresholds) {
    if (score < threshold) break;
    ++level;
  }
  return level;
}

void MinigameShell::gameOver() {
  if (std::exchange(isGameOver_, true)) return;
  clearAllSoundEffectPlayers();
  toolbar_->stopTime();
  MinigameModuleVO::getInstance().score = toolbar_->score();
  showResultsPanel();
  sendAccomplishment();
}

void MinigameShell::showResultsPanel() {
  // Who has just played may still tap.
  common::SecondTap::ignoreEverywhere(stage());
  const int score = toolbar_->score();
  popup_.open(stage::make<EndGamePopup>(), this)
      ->setupEndGamePopup(assetBuilder->getRef(ACHIEVEMENT), std::to_string(score),
                          toolbar_->time().getTimeText(), getLevelFromScore(score),
                          {this, [this] { sendEvent(EXIT_MINIGAME); }});
}

void MinigameShell::sendAccomplishment() {
  const int level = getLevelFromScore(MinigameModuleVO::getInstance().score);
  addToAccomplishmentsAr(common::AccomplishmentVO::MSTONE,
                         AccomplishmentConsts::getMinigameMilestoneFromLevel(level));
  sendAccomplishmentEvent(minigame_.accomplishmentName, AccomplishmentConsts::TYPE_GAME);
}

// ---- Keys and fingers

void MinigameShell::handleKeyboardInput() {
  steer(isDown(stage::keys::LEFT, TouchObject::SIDE_LEFT), 1);
  steer(isDown(stage::keys::RIGHT, TouchObject::SIDE_RIGHT), -1);
}

bool MinigameShell::isDown(int keyCode, std::string_view side) const {
  if (playingOnComputer()) return common::KeyPollTool::isDown(keyCode);
  return std::ranges::any_of(touches_, [side](const TouchObject& touch) { return touch.side == side; });
}

void MinigameShell::steer(bool isDown, int direction) {
  const int speed = steering_ * direction;
  if (isDown && speed < MOST_STEERING) steering_ += direction;
  if (!isDown && speed > 0) steering_ -= direction;
}

void MinigameShell::createMultiTouchInputController() {
  if (playingOnComputer()) return;
  uiStage_->addEventListener(stage::TouchEvent::BEGIN, this, &MinigameShell::onStageTouch);
  stage()->addEventListener(stage::TouchEvent::END, this, &MinigameShell::onStageTouchRelease);
}

void MinigameShell::onStageTouch(stage::TouchEvent& event) { addTouch(event.touchId(), event.stagePoint()); }
void MinigameShell::onStageClick(stage::PointerEvent& event) { addTouch(0, event.stagePoint()); }

void MinigameShell::addTouch(int id, stage::Point point) {
  const bool isRight = std::trunc(point.x) >= getStageWidth() / 2.0;
  touches_.push_back({id, point, isRight ? TouchObject::SIDE_RIGHT : TouchObject::SIDE_LEFT});
}

void MinigameShell::onStageTouchRelease(stage::TouchEvent& event) {
  const auto touch = std::find_if(touches_.rbegin(), touches_.rend(),
                                  [&](const TouchObject& each) { return each.touchID == event.touchId(); });
  if (touch != touches_.rend()) touches_.erase(std::next(touch).base());
}

bool MinigameShell::checkForTouch(const DisplayObject& component) const {
  return std::ranges::any_of(
      touches_, [&](const TouchObject& touch) { return component.boxContains(touch.touchPoint); });
}

std::vector<stage::Point> MinigameShell::takeTouchPoints() {
  std::vector<stage::Point> points;
  for (const TouchObject& touch : std::exchange(touches_, {})) points.push_back(touch.touchPoint);
  return points;
}

}  // namespace minigames
