/*
 * Mirrors a scene in display objects, with a container for each layer and a bitmap for each entry.
 * updateScene() finds the visible window, adds and removes objects until they match the models,
 * and then places each bitmap by its entry's present values. updateCamera() only stores the
 * corner, so it has to come before updateScene() to count in the same frame.
 */
#include "arcade/game/QMSceneManager.h"

#include <algorithm>
#include <cmath>

#include "common/records/QMStaticVars.h"
#include "stage/display/Stage.h"

namespace arcade {

namespace {

// Brings what is shown in line with the models, where some may have gone and new ones stand at the end.
template <class Shown, class Model, class Make>
void follow(std::vector<Shown>& shown, const std::vector<std::shared_ptr<Model>>& models,
            stage::Container& holder, const Make& make) {
  // Walks both lists in step. With A B C shown and the models A C D, A stays, B goes, C stays and
  // D is made at the end. A model that moved back in the list loses its object and gets a new one,
  // so the order still agrees.
  std::size_t next = 0;
  std::erase_if(shown, [&](const Shown& each) {
    const bool isStillThere = next < models.size() && each.model == models[next];
    if (isStillThere)
      ++next;
    else
      holder.removeChild(each.object);
    return !isStillThere;
  });
  for (; next < models.size(); ++next) {
    shown.push_back(make(models[next]));
    holder.addChild(shown.back().object);
  }
}

}  // namespace

QMSceneManager::QMSceneManager(const stage::Ref<QMGameRipper>& gameRipper, double scale)
    : gameRipper_(gameRipper), scale_(scale * common::QMStaticVars::scaleAmount()) {
  setTakesInput(false);
  setChildrenTakeInput(false);
}

void QMSceneManager::updateScene(const QMScene& scene) {
  findWindow();
  follow(layers_, scene.layers, *this, [this](const auto& layer) { return makeLayer(layer); });
  for (Layer& layer : layers_) {
    follow(layer.elements, layer.model->entries, *layer.object,
           [this](const auto& entry) { return makeElement(entry); });
    // The ratios make layers scroll at different speeds: with the camera at x 200, a layer of
    // ratio 0.5 moves by 100 only.
    const stage::Point corner{corner_.x * layer.model->xRatio, corner_.y * layer.model->yRatio};
    for (const Element& element : layer.elements) draw(element, corner);
  }
}

void QMSceneManager::findWindow() {
  if (!stage()) return;
  // The stage's corners are brought into this object's own coordinates, because draw() compares
  // them with places in the same coordinates.
  const stage::Point from = fromStage({0, 0});
  const stage::Point to = fromStage({stage()->width(), stage()->height()});
  window_ = {from.x, from.y, to.x - from.x, to.y - from.y};
}

QMSceneManager::Layer QMSceneManager::makeLayer(const std::shared_ptr<QMScene::Layer>& layer) const {
  return {layer, stage::make<stage::Container>(), {}};
}

QMSceneManager::Element QMSceneManager::makeElement(const std::shared_ptr<QMScene::Entry>& entry) const {
  // The element is made all the same, since follow() needs one for each entry; without frames
  // draw() passes over it. Id and sprite key are read only here, so a later change of either does
  // not reach an element that already stands.
  if (blackList_.contains(entry->id)) return {entry, stage::make<stage::Bitmap>(), nullptr};
  return {entry, stage::make<stage::Bitmap>(), gameRipper_->frames(entry->spriteKey)};
}

void QMSceneManager::draw(const Element& element, stage::Point corner) const {
  if (!element.frames) return;
  const QMScene::Entry& entry = *element.model;
  const int last = static_cast<int>(element.frames->size()) - 1;
  // A frame number out of range stops at the nearest end: of four pictures, frame 9 shows the last
  // one, at index 3.
  const QMGameRipper::Frame& frame = (*element.frames)[std::clamp(entry.frame, 0, last)];
  if (!frame.picture) return;

  const double width = frame.picture->width();
  const double height = frame.picture->height();
  // From the place to the picture's corner and middle, before it is turned.
  stage::Matrix turn;
  turn.rotate(entry.rotation * M_PI / 180);
  turn.scale(entry.scale, entry.scale);
  // The place comes in last, so that the picture turns and grows about it.
  turn.translate((entry.place.x - corner.x) * scale_, (entry.place.y - corner.y) * scale_);
  // The offset is in design pixels and needs the scale; the picture's size is in its own pixels
  // already. A centred picture 40 wide without an offset starts at -20.
  const stage::Point from{entry.offset.x * scale_ + (entry.isCentred ? -width / 2 : frame.corner.x),
                          entry.offset.y * scale_ + (entry.isCentred ? -height / 2 : frame.corner.y)};
  const stage::Point middle = turn.apply(stage::Point{from.x + width / 2, from.y + height / 2});
  // Half the diagonal, so a circle around the middle covers the picture at any angle: 30 by 40
  // gives 25. A negative scale must not make it negative.
  const double reach = std::hypot(width, height) / 2 * std::abs(entry.scale);
  stage::Bitmap& bitmap = *element.object;
  const bool isSeen = entry.alpha > 0 && middle.x + reach > window_.x && middle.y + reach > window_.y &&
                      middle.x - reach < window_.x + window_.width &&
                      middle.y - reach < window_.y + window_.height;
  bitmap.setVisible(isSeen);
  // A hidden bitmap keeps its old picture and place; all of it is set again once it is seen.
  if (!isSeen) return;

  // Upright pictures stand on whole pixels, where they are sharp and quick to draw.
  const bool isPlain = entry.rotation == 0 && entry.scale == 1;
  const stage::Point place = turn.apply(from);
  bitmap.setBuffer(frame.picture);
  bitmap.setSmoothing(!isPlain);
  bitmap.setRotation(entry.rotation);
  bitmap.setScale(entry.scale);
  // Halves go up on both sides of zero, 2.5 to 3 and -2.5 to -2, so the steps stay even while a
  // picture scrolls across zero.
  bitmap.setPlace(isPlain ? std::floor(place.x + 0.5) : place.x,
                  isPlain ? std::floor(place.y + 0.5) : place.y);
  bitmap.setOpacity(entry.alpha);
}

}  // namespace arcade
