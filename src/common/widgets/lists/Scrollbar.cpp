/*
 * Builds a track and a thumb from library art and keeps the position in percentage_. A press on
 * the track and a drag of the thumb both set it and then report, while setThumbPosition() alone
 * moves the thumb silently. setupScrollBar() has to come first, since the other methods use the
 * thumb it makes.
 */
#include "common/widgets/lists/Scrollbar.h"

#include <algorithm>

#include "stage/display/Stage.h"
#include "stage/input/Drag.h"
#include "stage/library/Library.h"

namespace common {

using stage::Drag;
using stage::PointerEvent;

namespace {

// In design units.
constexpr double TRACK_HEIGHT = 50;

}  // namespace

void Scrollbar::setupScrollBar(SpriteRipper* ripper, double maskHeight) {
  maskHeight_ = maskHeight;
  // maskHeight is in pixels and the art in design units: 300 pixels at a scale of 2 stretch it by
  // 300 / 50 / 2 = 3.
  track_ = addPart(ripper, "ScrollTrack2", "SPRITE_RIPPER_NAME_BG" + name(),
                   maskHeight / TRACK_HEIGHT / scaleAmount());
  track_->addEventListener(PointerEvent::PRESS, this, &Scrollbar::onTrackPress);
  thumb_ = addPart(ripper, "ScrollThumb1", "SPRITE_RIPPER_NAME_THUMB", 1);
  thumb_->addEventListener(PointerEvent::PRESS, this, &Scrollbar::startDrag);
  thumb_->addEventListener(Drag::MOVED, this, &Scrollbar::onDrag);
  thumb_->addEventListener(PointerEvent::LEAVE, this, &Scrollbar::endDrag);
  // Its owner is told by its reports alone.
  for (const std::string_view type : {PointerEvent::PRESS, std::string_view(ButtonComponent::CLICK)})
    addEventListener(type, this, [](stage::Event& event) { event.stopPropagation(); });
}

stage::Ref<ButtonComponent> Scrollbar::addPart(SpriteRipper* ripper, std::string_view artName,
                                               const std::string& title, double rescaleH) {
  ripper->ripButton(stage::Library::instance().find(artName), title, 1, rescaleH);
  const auto part = stage::make<ButtonComponent>();
  part->setupButtonComponent(ripper, title);
  part->setX((SCROLL_BAR_WIDTH - part->width()) / 2);
  addComponent(part);
  return part;
}

void Scrollbar::setThumbPosition(double fraction) {
  // The cast cuts off the rest: 0.678 becomes 67, and the thumb stands at 0.67 of its travel.
  percentage_ = static_cast<int>(fraction * 100);
  thumb_->setY(std::clamp(percentage_ / 100.0, 0.0, 1.0) * travel());
}

void Scrollbar::report() { sendCustomEvent(EVENT_UPDATE_POSITION, percentage_ / 100.0); }

void Scrollbar::onTrackPress(const PointerEvent& event) {
  // Measured against the whole height, not the travel: a press at 150 of 300 gives 0.5, which puts
  // a thumb of 60 at 120, with its middle at 150.
  setThumbPosition(event.point().y / maskHeight_);
  report();
}

void Scrollbar::startDrag() {
  // A thumb as tall as the mask has no way to go, and onDrag() divides by travel().
  if (travel() <= 0) return;
  Drag::instance().start(thumb_, stage::Rectangle{thumb_->x(), 0, 0, travel()});
}

void Scrollbar::onDrag() {
  percentage_ = static_cast<int>(thumb_->y() / travel() * 100);
  report();
}

void Scrollbar::endDrag() {
  // Drag is shared, so a drag of some other object must go on when the pointer leaves this thumb.
  if (Drag::instance().object() == thumb_) Drag::instance().stop();
}

void Scrollbar::disableMe() {
  endDrag();
  QMComponent::disableMe();
}

}  // namespace common
