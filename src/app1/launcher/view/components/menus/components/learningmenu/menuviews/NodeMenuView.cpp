/*
 * Carries a menu view from its template to its filled state and gives derived views helpers that
 * create sprites and spinners and add them as components. created() builds the template and
 * enables the view; while the view waits for data, animateMe() asks the node at each call whether
 * it is populated, and then fills the view. Closing or clearing ends the wait.
 */
#include "learningmenu/menuviews/NodeMenuView.h"

namespace launcher {

namespace {

// Backgrounds are wider than the design space.
constexpr double BACKGROUND_X = -128;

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
  // Polling takes the place of a listener on the node. The flag falls before populateView(), so
  // one wait fills the view once.
  if (isWaitingForData_ && node_->isPopulated()) {
    isWaitingForData_ = false;
    clearSpinners();
    populateView();
    enableMe();
  }
  QMComponent::animateMe();
}

stage::Ref<common::SpinnerComponent> NodeMenuView::createSpinner(double x, double y) {
  const auto spinner = stage::make<common::SpinnerComponent>();
  spinner->setupSpinnerComponent(spriteRipper_, stage::Point{x, y},
                                 common::SpinnerComponent::SPINNER_ASSET_BLACK, true);
  addComponent(spinner);
  // Remembered so that clearSpinners() can remove the spinners alone and leave the template
  // standing.
  spinnersAr_.push_back(spinner);
  return spinner;
}

stage::Ref<common::StaticSpriteComponent> NodeMenuView::createBackground(std::string_view frameName) {
  const auto background = stage::make<common::StaticSpriteComponent>();
  background->setupStaticSpriteComponent(spriteRipper_, frameName, translatePoint(BACKGROUND_X, 0, false));
  addComponent(background);
  return background;
}

stage::Ref<common::AnimatedSpriteComponent> NodeMenuView::createSprite(std::string_view sequenceName,
                                                                       const stage::Point& place) {
  const auto sprite = stage::make<common::AnimatedSpriteComponent>();
  sprite->setupAnimatedSpriteComponent(spriteRipper_, sequenceName, translatePoint(place.x, place.y, false));
  addComponent(sprite);
  return sprite;
}

void NodeMenuView::clearSpinners() {
  for (const auto& spinner : std::exchange(spinnersAr_, {})) clearSingleComponent(spinner, true);
}

void NodeMenuView::closeView() {
  // Cleared before the event, so its listeners find the view already empty.
  clearComponentData();
  sendEvent(MENU_NODE_VIEW_CLOSE_VIEW);
}

void NodeMenuView::clearComponentData() {
  // Without this, a reply that comes after the clearing would let animateMe() fill the view again.
  isWaitingForData_ = false;
  spinnersAr_.clear();
  QMComponent::clearComponentData();
}

}  // namespace launcher
