/*
 * Builds a popup in layers: a dark cover over the stage, then a box that holds the frame, the
 * buttons and the element shown. The order of the setup matters, since the frame takes its size
 * from the element and the buttons take their places from the frame. The popup never removes
 * itself but sends an event that asks for it. A drag moves the whole box, which glides back to its
 * first place when let go.
 */
#include "comprehension/popups/ComprehensionPopup.h"

#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/pictures/StretchedArt.h"
#include "stage/input/Drag.h"
#include "stage/input/PointerEvent.h"

namespace comprehension {

namespace {

// In design units: the frame at its smallest, the room that it needs beside the element, and where that
// stands.
constexpr double SMALLEST_WIDTH = 430;
constexpr double SMALLEST_HEIGHT = 270;
constexpr double BUFFER_WIDTH = 100;
constexpr double BUFFER_HEIGHT = 150;
constexpr stage::Point ELEMENT{50, 90};
constexpr double RIM = 15;

constexpr double COVER_OPACITY = 0.5;
constexpr double RETURN_SECONDS = 0.1;

}  // namespace

// The element needs its final size before this call, because its width and height are read only
// here, while the frame is made.
void ComprehensionPopup::setupComprehensionPopup(common::QMComponent* element,
                                                 common::SpriteRipper* spriteRipper, bool draggable) {
  drawFrom(spriteRipper);
  element_ = element;
  createCover();
  createFrame();
  if (draggable) createHandle();
  const auto closeButton = createButton("POPUP_CLOSE_BTN", art("PopupCloseBtn"), 0, RIM);
  // The place depends on the button's own width, so it is set after the button is made. At a scale
  // of 1, a frame 430 wide and a button 30 wide give 430 - 15 - 30 = 385.
  closeButton->setX((frameWidth_ - RIM) * scaleAmount() - closeButton->width());
  closeButton->addEventListener(common::ButtonComponent::CLICK, this, [this] { sendEvent(REMOVE_POPUP); });
  element->setPlace(ELEMENT.x * scaleAmount(), ELEMENT.y * scaleAmount());
  addComponent(element);
}

void ComprehensionPopup::createCover() {
  cover_->graphics().fillRectangle({0, 0, double(getStageWidth()), double(getStageHeight())}, 0);
  cover_->setOpacity(COVER_OPACITY);
  cover_->addEventListener(stage::PointerEvent::CLICK, this, [this] { sendEvent(REMOVE_POPUP); });
  addChild(cover_);
}

void ComprehensionPopup::createFrame() {
  // The element's size is divided by the scale to get design units. A width of 300 needs 100 + 300
  // = 400 and so gets the smallest frame, 430; a width of 500 gets 600.
  frameWidth_ = std::max(SMALLEST_WIDTH, BUFFER_WIDTH + element_->width() / scaleAmount());
  const double height = std::max(SMALLEST_HEIGHT, BUFFER_HEIGHT + element_->height() / scaleAmount());
  const auto frame =
      createStaticSprite(common::StretchedArt::ripSprite(pictures(), "PopupBox", frameWidth_, height));
  // A press on the frame is none beside it.
  frame->setTakesInput(true);
  // Rounded down to whole pixels: a frame 431 wide on a stage of 1000 stands at 284, not 284.5.
  home_ = {std::floor((getStageWidth() - frame->width()) / 2),
           std::floor((getStageHeight() - frame->height()) / 2)};
  box_->setPlace(home_.x, home_.y);
  addChild(box_);
}

void ComprehensionPopup::createHandle() {
  const auto handle = createButton("DRAG_BTN", art("DragButton"), 0, RIM);
  handle->setX((frameWidth_ * scaleAmount() - handle->width()) / 2);
  handle->addEventListener(stage::PointerEvent::PRESS, this, &ComprehensionPopup::onGrabbed);
  // The box is what gets dragged, not the handle, so the end of the drag is listened for on the
  // box.
  box_->addEventListener(stage::Drag::ENDED, this, &ComprehensionPopup::onLetGo);
}

void ComprehensionPopup::onGrabbed() {
  stage::Drag::instance().start(box_);
  fadeCover(0);
}

// Both movements take the same time, so the cover is dark again just as the box arrives.
void ComprehensionPopup::onLetGo() {
  stage::make<stage::Tween>(this, box_.get(), RETURN_SECONDS)->to({{"x", home_.x}, {"y", home_.y}});
  fadeCover(COVER_OPACITY);
}

void ComprehensionPopup::fadeCover(double opacity) {
  stage::make<stage::Tween>(this, cover_.get(), RETURN_SECONDS)->to("alpha", opacity);
}

}  // namespace comprehension
