#include "launcher/menu/NodeMenuView.h"

namespace launcher {

namespace {

// Backgrounds are wider than the design space.
constexpr double BACKGROUND_X = -128;

}  // namespace

NodeMenuView::NodeMenuView(const stage::Ref<NoDataMenuNode>& node, common::SpriteRipper* spriteRipper)
    : node_(node) {
  drawFrom(spriteRipper);
  isAnimated = true;
}

void NodeMenuView::created() {
  buildViewTemplate();
  enableMe();
}

void NodeMenuView::animateMe() {
  if (isWaitingForData_ && node_->isShowable()) {
    isWaitingForData_ = false;
    clearSpinners();
    populateView();
    enableMe();
  }
  QMComponent::animateMe();
}

stage::Ref<common::SpinnerComponent> NodeMenuView::createSpinner(double x, double y) {
  const auto spinner = stage::make<common::SpinnerComponent>();
  spinner->setupSpinnerComponent(pictures(), stage::Point{x, y},
                                 common::SpinnerComponent::SPINNER_ASSET_BLACK, true);
  addComponent(spinner);
  spinnersAr_.push_back(spinner);
  return spinner;
}

stage::Ref<common::StaticSpriteComponent> NodeMenuView::createBackground(std::string_view frameName) {
  return createStaticSprite(frameName, {BACKGROUND_X, 0});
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
