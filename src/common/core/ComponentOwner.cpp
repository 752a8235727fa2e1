/*
 * Keeps a list of components beside the display children, and passes enabling, disabling,
 * animating and clearing on to those in the list. addComponent enters a component in both. The
 * calls for the input focus go by the direct children instead, so they also reach a component that
 * was added without addComponent.
 */
#include "common/core/ComponentOwner.h"

#include <algorithm>

#include "common/core/QMComponent.h"
#include "common/events/CustomEvent.h"

namespace common {

ComponentOwner::ComponentOwner() = default;
ComponentOwner::~ComponentOwner() = default;

void ComponentOwner::lockInputFocus() {
  for (int i = 0; i < childCount(); ++i)
    if (auto* component = dynamic_cast<QMComponent*>(childAt(i))) component->lockInputFocus();
}

void ComponentOwner::unlockInputFocus() {
  for (int i = 0; i < childCount(); ++i)
    if (auto* component = dynamic_cast<QMComponent*>(childAt(i))) component->unlockInputFocus();
}

void ComponentOwner::addComponent(QMComponent* component) {
  componentsAr.push_back(component);
  addChild(component);
}

void ComponentOwner::enableComponents() {
  // Over a copy, since a component may change the list while it is being enabled.
  for (const auto& component : std::vector(componentsAr))
    if (component) component->enableMe();
}

void ComponentOwner::disableComponents() {
  for (const auto& component : std::vector(componentsAr))
    if (component) component->disableMe();
}

void ComponentOwner::animateComponents() {
  // By index, so that a component may leave the list while it moves, without a copy in every frame.
  for (std::size_t i = 0; i < componentsAr.size(); ++i)
    if (QMComponent* component = componentsAr[i]; component && component->isAnimated) component->animateMe();
}

void ComponentOwner::clearComponents() {
  for (const auto& component : std::vector(componentsAr)) clearSingleComponent(component);
  componentsAr.clear();
}

void ComponentOwner::clearSingleComponent(QMComponent* component, bool removeFromComponentsAr) {
  if (!component) return;
  // Keeps the component alive to the end: its parent and the list may hold the last references,
  // and the pointer is still needed after removeChild.
  const stage::Ref<QMComponent> kept = component;
  component->clearComponentData();
  // Its own parent removes it, as that need not be this owner. A component outside this owner
  // stays where it is.
  if (component->parent() && contains(component)) component->parent()->removeChild(component);
  if (removeFromComponentsAr) this->removeFromComponentsAr(component);
}

void ComponentOwner::removeFromComponentsAr(QMComponent* component) {
  // Takes out the first entry only; a component that is not listed is no error.
  const auto place = std::find(componentsAr.begin(), componentsAr.end(), component);
  if (place != componentsAr.end()) componentsAr.erase(place);
}

void ComponentOwner::sendCustomEvent(std::string_view eventName, const stage::Value& eventBody) {
  dispatchEvent(CustomEvent(eventName, eventBody));
}

}  // namespace common
