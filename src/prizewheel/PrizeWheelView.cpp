#include "prizewheel/PrizeWheelView.h"

#include "common/frame/ModuleTable.h"
#include "common/records/AccomplishmentVO.h"
#include "common/tools/MathTools.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "prizewheel/PrizeComponent.h"

namespace prizewheel {

using common::AccomplishmentConsts;
using common::ButtonComponent;
using common::QMLogger;
using stage::Point;

namespace {

// Where everything stands, in design units.
constexpr Point ROCKS{274, 468};
constexpr Point DEFAULT_TEXT{44, 200};
constexpr Point HUB{684, 452};
constexpr Point FISH{684, 104};
constexpr Point HUB_CAP{619, 387};
constexpr Point TREE{-128, 0};
constexpr Point BARREL{922, 498};
constexpr Point BUTTON{79, 478};
constexpr Point BOARD{194, 300};

constexpr const char* WHEEL = "PrizeWheelName";
constexpr const char* MINIGAMES = "MinigameModule";

}  // namespace

void PrizeWheelView::setupMe() {
  createBackground(art("assets.prizewheel.Background"));
  createStaticSprite("PrizeWheelRocks", art("PrizeWheelRocks"), ROCKS.x, ROCKS.y);
  defaultText_ =
      createStaticSprite("DefaultText", art("PrizeWheelDefaultText"), DEFAULT_TEXT.x, DEFAULT_TEXT.y);
  createWheel();
  fish_ = createAnimatedSprite<FishComponent>("FishName", art("Fish"), FISH.x, FISH.y);
  createStaticSprite("PrizeWheelMiddle", art("PrizeWheelMiddle"), HUB_CAP.x, HUB_CAP.y);
  createStaticSprite("LeftTree", art("LeftTree"), TREE.x, TREE.y);
  createStaticSprite("RightBarrel", art("RightBarrel"), BARREL.x, BARREL.y);
  spinBtn_ = createButton("SpinBtn", art("SpinBtn"), BUTTON.x, BUTTON.y);
  spinBtn_->addEventListener(ButtonComponent::CLICK, this, &PrizeWheelView::spin);
  enable();
}

void PrizeWheelView::createWheel() {
  spriteRipper->ripSprite(art("PrizeWheel"), WHEEL);
  wheel_ = stage::make<WheelComponent>();
  wheel_->setupPrizeWheel(spriteRipper, WHEEL);
  const Point hub = translatePoint(HUB.x, HUB.y);
  wheel_->setPlace(hub.x, hub.y);
  wheel_->addEventListener(WheelComponent::SPIN_FINSHED, this, &PrizeWheelView::onSpinFinished);
  wheel_->addEventListener(WheelComponent::SPOKE_HIT, this, [this] { fish_->hit(); });
  addComponent(wheel_);
}

void PrizeWheelView::enable() {
  QMView::enable();
  if (spinBtn_) spinBtn_->setVisible(true);
}

void PrizeWheelView::disable() {
  QMView::disable();
  if (spinBtn_) spinBtn_->setVisible(false);
}

void PrizeWheelView::spin() {
  clearSingleComponent(std::exchange(spinBtn_, nullptr), true);
  segment_ = chooseSegment();
  wheel_->spinTo(segment_);
}

int PrizeWheelView::chooseSegment() {
  const bool hasMinigames = common::ModuleTable::getInstance().find(MINIGAMES);
  for (;;) {
    const int segment = static_cast<int>(common::MathTools::randomNumber(1, Prize::SEGMENTS));
    if (hasMinigames || Prize::ofSegment(segment).milestone) return segment;
  }
}

void PrizeWheelView::onSpinFinished() {
  QMLogger::debug("about to display prize message");
  if (Prize::ofSegment(segment_).milestone) return savePrize();
  showPrize();
  sendEvent(SHOW_MINIGAME_QUERY);
}

void PrizeWheelView::savePrize() {
  addToAccomplishmentsAr(common::AccomplishmentVO::MSTONE, Prize::ofSegment(segment_).milestone);
  QMLogger::debug("About to send Accomplishment");
  sendAccomplishmentEvent(AccomplishmentConsts::NAME_PRIZE_WHEEL, AccomplishmentConsts::TYPE_PRIZEWHEEL);
}

void PrizeWheelView::showPrize() {
  defaultText_->setVisible(false);
  const auto prize = stage::make<PrizeComponent>();
  prize->setupMe(spriteRipper, Prize::ofSegment(segment_));
  const Point board = translatePoint(BOARD.x, BOARD.y);
  prize->setPlace(board.x, board.y);
  addComponent(prize);

  const auto continueBtn =
      createButton("ContinueBtnName", art("assets.prizewheel.ContinueBtn"), BUTTON.x, BUTTON.y);
  continueBtn->addEventListener(ButtonComponent::CLICK, this, [this] { sendEvent(EXIT_PRIZE_WHEEL); });
  continueBtn->enableMe();
}

}  // namespace prizewheel
