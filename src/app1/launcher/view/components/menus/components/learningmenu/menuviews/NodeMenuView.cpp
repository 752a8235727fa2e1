#include "app1/launcher/view/components/menus/components/learningmenu/menuviews/NodeMenuView.h"

#include "common/consts/LayoutConsts.h"

namespace launcher {

namespace {

// The canvas of backgrounds reaches over the design space on both sides.
constexpr double BACKGROUND_X =
    (common::LayoutConsts::DEFAULT_X_RES - common::LayoutConsts::ORIG_ARTWORK_X_RES) / 2.0;

}  // namespace

NodeMenuView::NodeMenuView(const stage::Ref<NoDataMenuNode>& node, common::SpriteRipper* spriteRipper)
    : node_(node), spriteRipper_(spriteRipper) {
  isAnimated = true;
}

void NodeMenuView::created() {
  buildViewTemplate();
  enableMe();
}

void NodeMenuView::animateMe() {
  if (isWaitingForData_ && node_->isPopulated()) {
    isWaitingForData_ = false;
    clearSpinners();
    populateView();
    enableMe();
  }
  QMComponent::animateMe();
}

stage::Ref<common::StaticSpriteComponent> NodeMenuView::createBackground(std::string_view frameName) {
  return addSprite(frameName, {BACKGROUND_X, 0});
}

stage::Ref<common::StaticSpriteComponent> NodeMenuView::addSprite(std::string_view frameName,
                                                                  const stage::Point& place) {
  const auto sprite = stage::make<common::StaticSpriteComponent>();
  sprite->setupStaticSpriteComponent(spriteRipper_, frameName, translatePoint(place.x, place.y, false));
  addComponent(sprite);
  return sprite;
}

stage::Ref<common::SpinnerComponent> NodeMenuView::createSpinner(double x, double y) {
  const auto spinner = stage::make<common::SpinnerComponent>();
  spinner->setupSpinnerComponent(spriteRipper_, stage::Point{x, y},
                                 common::SpinnerComponent::SPINNER_ASSET_BLACK, true);
  addComponent(spinner);
  spinnersAr_.push_back(spinner);
  return spinner;
}

void NodeMenuView::clearSpinners() {
  for (const auto& spinner : std::exchange(spinnersAr_, {})) clearSingleComponent(spinner, true);
}

void NodeMenuView::closeView() {
  clearComponentData();
  sendEvent(MENU_NODE_VIEW_CLOSE_VIEW);
}

void NodeMenuView::clearComponentData() {
  isWaitingForData_ = false;
  spinnersAr_.clear();
  QMComponent::clearComponentData();
}

}  // namespace launcher
