#include "common/layout/components/Box.h"

#include "common/layout/alignment/QMAlignment.h"
#include "stage/display/Bitmap.h"

namespace common {

const Box::Style Box::STYLES[] = {
    {QMAlignment::ALIGN_LEFT, false, &Box::resetHorizontalAlign},
    {QMAlignment::ALIGN_RIGHT, false, &Box::alignRight},
    {QMAlignment::ALIGN_CENTRE_HORIZONTAL, false, &Box::alignCentreHorizontal},
    {QMAlignment::JUSTIFY_LEFT, false, &Box::justifyLeft},
    {QMAlignment::ALIGN_TOP, true, &Box::resetVerticalAlign},
    {QMAlignment::ALIGN_BOTTOM, true, &Box::alignBottom},
    {QMAlignment::ALIGN_CENTRE_VERTICAL, true, &Box::alignCentreVertical},
    {QMAlignment::JUSTIFY_TOP, true, &Box::justifyTop},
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
  if (index >= 0 && index <= numComponentsInBox()) {
    addChildAt(component, index);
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
  backgroundSprite_ = nullptr;
  componentsAr.clear();
}

std::vector<stage::Ref<QMComponent>> Box::splice(int index, int count) {
  const auto first = componentsAr.begin() + std::clamp(index, 0, numComponentsInBox());
  const auto last = first + std::clamp<int>(count, 0, static_cast<int>(componentsAr.end() - first));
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

void Box::setBackground(stage::DisplayObject* component, int offsetX, int offsetY) {
  addChildAt(component, 0);
  component->setPlace(offsetX, offsetY);
}

void Box::setBackgroundColor(std::uint32_t colour) {
  const auto buffer = stage::make<stage::PixelBuffer>(width(), height(), true, colour);
  if (buffer->width() > 0 && buffer->height() > 0) addChildAt(stage::make<stage::Bitmap>(buffer), 0);
}

void Box::applyStyle(std::string_view style, bool) {
  for (const Style& known : STYLES) {
    if (known.name != style) continue;
    (known.vertical ? verticalStyle_ : horizontalStyle_) = &known;
    return (this->*known.place)();
  }
}

std::string_view Box::verticalAlignment() const { return verticalStyle_ ? verticalStyle_->name : ""; }
std::string_view Box::horizontalAlignment() const { return horizontalStyle_ ? horizontalStyle_->name : ""; }

double Box::contentWidth() const {
  return componentsAr.empty() ? 0 : sumOfWidths() + scaledSpacing_ * (numComponentsInBox() - 1);
}

double Box::contentHeight() const {
  return componentsAr.empty() ? 0 : sumOfHeights() + scaledSpacing_ * (numComponentsInBox() - 1);
}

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
  if (verticalStyle_)
    (this->*verticalStyle_->place)();
  else
    resetVerticalAlign();
  if (horizontalStyle_)
    (this->*horizontalStyle_->place)();
  else
    resetHorizontalAlign();
}

void Box::alignRight() {
  double right = width();
  for (auto it = componentsAr.rbegin(); it != componentsAr.rend(); ++it) {
    placeX(*it, right - (*it)->width());
    right -= (*it)->width() + scaledSpacing_;
  }
}

void Box::alignBottom() {
  for (const auto& component : componentsAr) placeY(component, height() - component->height());
}

void Box::justifyLeft() { runFrom(0, (width() - sumOfWidths()) / std::max(1, numComponentsInBox() - 1)); }
void Box::justifyTop() { stackFrom(0, (height() - sumOfHeights()) / std::max(1, numComponentsInBox() - 1)); }

void Box::runFrom(double x, double gap) {
  for (const auto& component : componentsAr) {
    placeX(component, x);
    x += component->width() + gap;
  }
}

void Box::stackFrom(double y, double gap) {
  for (const auto& component : componentsAr) {
    placeY(component, y);
    y += component->height() + gap;
  }
}

void Box::placeX(QMComponent* component, double x) {
  if (component->tweenEnabled())
    component->tweenXto(x);
  else
    component->setX(x);
}

void Box::placeY(QMComponent* component, double y) {
  if (component->tweenEnabled())
    component->tweenYto(y);
  else
    component->setY(y);
}

double Box::sumOfWidths() const {
  double sum = 0;
  for (const auto& component : componentsAr) sum += component->width();
  return sum;
}

double Box::sumOfHeights() const {
  double sum = 0;
  for (const auto& component : componentsAr) sum += component->height();
  return sum;
}

double Box::largestWidth() const {
  double largest = 0;
  for (const auto& component : componentsAr) largest = std::max(largest, component->width());
  return largest;
}

double Box::largestHeight() const {
  double largest = 0;
  for (const auto& component : componentsAr) largest = std::max(largest, component->height());
  return largest;
}

}  // namespace common
