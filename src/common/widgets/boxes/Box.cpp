/*
 * Keeps components in order in componentsAr and as display children, and computes their positions
 * for the two axes separately. Adding or removing a single component ends in redraw(), which runs
 * place() for both axes with the applied styles or START; applyStyle() runs it for its own axis
 * alone. Where no maximum is set, place() takes its room from the content, so sizes and positions
 * both rest on lineUp(), which subclasses can override. Backgrounds are children but not
 * components, so they take no part in the layout.
 */
#include "common/widgets/boxes/Box.h"

#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "stage/display/Bitmap.h"

namespace common {

namespace {

// A component with a tween glides to its place.
void moveX(QMComponent* component, double x) {
  if (component->tweenEnabled())
    component->tweenXto(x);
  else
    component->setX(x);
}

void moveY(QMComponent* component, double y) {
  if (component->tweenEnabled())
    component->tweenYto(y);
  else
    component->setY(y);
}

}  // namespace

// Gives the axis and the way to align for each style name. Boxes keep pointers into this table, so
// its entries must stay in place.
const Box::Style Box::STYLES[] = {
    {QMAlignment::ALIGN_LEFT, Axis::X, Align::START},
    {QMAlignment::ALIGN_RIGHT, Axis::X, Align::END},
    {QMAlignment::ALIGN_CENTRE_HORIZONTAL, Axis::X, Align::CENTRE},
    {QMAlignment::JUSTIFY_LEFT, Axis::X, Align::JUSTIFY},
    {QMAlignment::ALIGN_TOP, Axis::Y, Align::START},
    {QMAlignment::ALIGN_BOTTOM, Axis::Y, Align::END},
    {QMAlignment::ALIGN_CENTRE_VERTICAL, Axis::Y, Align::CENTRE},
    {QMAlignment::JUSTIFY_TOP, Axis::Y, Align::JUSTIFY},
};

Box::Box(double unscaledSpacing, double unscaledMaxWidth, double unscaledMaxHeight) {
  setUnscaledSpacing(unscaledSpacing);
  overrideWidth(unscaledMaxWidth);
  overrideHeight(unscaledMaxHeight);
  isAnimated = true;
}

void Box::addComponent(QMComponent* component, std::string_view componentName, std::string_view groupName) {
  if (!componentName.empty()) component->setComponentName(componentName);
  if (!groupName.empty()) component->setGroupName(groupName);
  QMComponent::addComponent(component);
  redraw();
}

void Box::addComponentAt(QMComponent* component, int index, std::string_view componentName,
                         std::string_view groupName) {
  if (!componentName.empty()) component->setComponentName(componentName);
  if (!groupName.empty()) component->setGroupName(groupName);
  // At the end the child goes on top; elsewhere it takes the child index of the component it
  // pushes back, so the drawing order follows the box order.
  if (index >= 0 && index <= numComponentsInBox()) {
    // Backgrounds are children too, and stay below.
    addChildAt(component, index < numComponentsInBox() ? childIndex(componentsAr[index]) : childCount());
    componentsAr.insert(componentsAr.begin() + index, component);
  }
  redraw();
}

void Box::removeComponentAt(int index) {
  if (index >= 0 && index < numComponentsInBox()) {
    removeChild(componentsAr[index]);
    componentsAr.erase(componentsAr.begin() + index);
  }
  redraw();
}

void Box::removeAllComponents() {
  if (componentsAr.empty()) return;
  removeChildren();
  // removeChildren() took the background off display as well, so flatten() must not list it any
  // more.
  backgroundSprite_ = nullptr;
  componentsAr.clear();
}

std::vector<stage::Ref<QMComponent>> Box::splice(int index, int count) {
  // Both ends are clamped to the box: with 4 components, splice(3, 5) takes the last one, and an
  // index of 9 takes none.
  const auto first = componentsAr.begin() + std::clamp(index, 0, numComponentsInBox());
  const auto last = first + std::clamp<int>(count, 0, static_cast<int>(componentsAr.end() - first));
  // Copied before the erase, since the loop below and the caller still need them.
  std::vector<stage::Ref<QMComponent>> taken(first, last);
  componentsAr.erase(first, last);
  for (const auto& component : taken) removeChild(component);
  redraw();
  return taken;
}

int Box::getComponentIndex(const QMComponent* component) const {
  const auto place = std::find(componentsAr.begin(), componentsAr.end(), component);
  return place == componentsAr.end() ? -1 : static_cast<int>(place - componentsAr.begin());
}

QMComponent* Box::getCompAtIndex(int index) const {
  return index >= 0 && index < numComponentsInBox() ? componentsAr[index].get() : nullptr;
}

QMComponent* Box::getComponentByName(std::string_view componentName) const {
  // An empty name finds nothing, even where components have no name.
  for (const auto& component : componentsAr)
    if (!componentName.empty() && component->componentName() == componentName) return component;
  return nullptr;
}

std::vector<stage::Ref<QMComponent>> Box::getComponentsByGroup(std::string_view groupName) const {
  std::vector<stage::Ref<QMComponent>> found;
  for (const auto& component : componentsAr)
    if (!groupName.empty() && component->groupName() == groupName) found.push_back(component);
  return found;
}

void Box::createBackground(std::string_view sequenceName, SpriteRipper* ripper) {
  const auto sprite = stage::make<StaticSpriteComponent>();
  sprite->setupStaticSpriteComponent(ripper, sequenceName);
  addChild(sprite);
  // Kept so that flatten() can take the sprite along; backgrounds set in other ways are not
  // remembered.
  backgroundSprite_ = sprite;
}

void Box::setBackground(stage::DisplayObject* component, int offsetX, int offsetY) {
  addChildAt(component, 0);
  component->setPlace(offsetX, offsetY);
}

void Box::setBackgroundColor(std::uint32_t colour) {
  const auto buffer = stage::make<stage::PixelBuffer>(width(), height(), true, colour);
  if (buffer->width() > 0 && buffer->height() > 0) addChildAt(stage::make<stage::Bitmap>(buffer), 0);
}

void Box::applyStyle(std::string_view style, bool) {
  // An unknown name matches nothing and leaves both styles and the layout as they are.
  for (const Style& known : STYLES) {
    if (known.name != style) continue;
    (known.axis == Axis::Y ? verticalStyle_ : horizontalStyle_) = &known;
    return place(known.axis, known.align);
  }
}

std::string_view Box::verticalAlignment() const { return verticalStyle_ ? verticalStyle_->name : ""; }
std::string_view Box::horizontalAlignment() const { return horizontalStyle_ ? horizontalStyle_->name : ""; }

void Box::setUnscaledSpacing(double spacing) {
  unscaledSpacing_ = spacing;
  scaledSpacing_ = spacing * scaleAmount();
}

double Box::unscaledMaxWidth() const {
  return unscaledMaxWidth_ != 0 ? unscaledMaxWidth_ : width() / scaleAmount();
}
double Box::unscaledMaxHeight() const {
  return unscaledMaxHeight_ != 0 ? unscaledMaxHeight_ : height() / scaleAmount();
}

void Box::setUnscaledMaxWidth(double width) {
  overrideWidth(width);
  redraw();
}

void Box::setUnscaledMaxHeight(double height) {
  overrideHeight(height);
  redraw();
}

void Box::overrideWidth(double unscaledWidth) {
  unscaledMaxWidth_ = unscaledWidth;
  // 0 stays 0 when scaled, which is what width() tests before it falls back to the content.
  scaledMaxWidth_ = unscaledWidth * scaleAmount();
}

void Box::overrideHeight(double unscaledHeight) {
  unscaledMaxHeight_ = unscaledHeight;
  scaledMaxHeight_ = unscaledHeight * scaleAmount();
}

void Box::flatten(std::vector<stage::Ref<QMComponent>>& list) {
  const auto take = [&](const stage::Ref<QMComponent>& component) {
    const stage::Point place = toStage({component->x(), component->y()});
    component->setPlace(place.x, place.y);
    list.push_back(component);
  };
  if (backgroundSprite_) take(backgroundSprite_);
  for (const auto& component : componentsAr) {
    // A nested box is neither listed nor moved, since its own place is still needed to turn its
    // components' coordinates into those of the stage.
    if (auto* box = dynamic_cast<Box*>(component.get()))
      box->flatten(list);
    else
      take(component);
  }
}

void Box::lockMe() {
  for (const auto& component : componentsAr) component->lockMe();
  QMComponent::lockMe();
}

void Box::unlockMe() {
  for (const auto& component : componentsAr) component->unlockMe();
  QMComponent::unlockMe();
}

void Box::redraw() {
  place(Axis::Y, verticalStyle_ ? verticalStyle_->align : Align::START);
  place(Axis::X, horizontalStyle_ ? horizontalStyle_->align : Align::START);
}

// On the X axis, with room for 100, sizes 20 and 30 and a spacing of 10, the content takes 60.
// CENTRE starts it at 0.5 * 40 = 20, so the components stand at 20 and 50; END starts it at 40.
// JUSTIFY ignores the spacing and makes the gap 50, which puts them at 0 and 70.
void Box::place(Axis axis, Align align) {
  const auto move = axis == Axis::X ? moveX : moveY;
  const double room = axis == Axis::X ? width() : height();
  // How much of the free room lies before the content.
  const double share = align == Align::END ? 1 : align == Align::CENTRE ? 0.5 : 0;
  // Without a line each component is aligned by its own size, and the spacing plays no part.
  if (align != Align::JUSTIFY && !lineUp(axis, align)) {
    for (const auto& component : componentsAr) move(component, share * (room - sizeOf(component, axis)));
    return;
  }
  const int gaps = numComponentsInBox() - 1;
  const double sum = sumOfSizes(axis);
  // The max() keeps a single component from dividing by zero; under JUSTIFY it then stands at 0.
  const double gap = align == Align::JUSTIFY ? (room - sum) / std::max(1, gaps) : scaledSpacing_;
  double next = share * (room - sum - gap * gaps);
  for (const auto& component : componentsAr) {
    move(component, next);
    next += sizeOf(component, axis) + gap;
  }
}

double Box::sizeOf(const QMComponent* component, Axis axis) {
  return axis == Axis::X ? component->width() : component->height();
}

double Box::contentSize(Axis axis) const {
  // Otherwise the count of gaps would be -1 and the spacing would make the size negative.
  if (componentsAr.empty()) return 0;
  // Sizes 20 and 30 with a spacing of 10 give 60 in a line, otherwise 30. START is asked for
  // whatever style applies, so a style does not change the size.
  if (lineUp(axis, Align::START)) return sumOfSizes(axis) + scaledSpacing_ * (numComponentsInBox() - 1);
  double largest = 0;
  for (const auto& component : componentsAr) largest = std::max(largest, sizeOf(component, axis));
  return largest;
}

double Box::sumOfSizes(Axis axis) const {
  double sum = 0;
  for (const auto& component : componentsAr) sum += sizeOf(component, axis);
  return sum;
}

}  // namespace common
