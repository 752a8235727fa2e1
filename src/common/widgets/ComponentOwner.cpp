/*
 * Makes components, places them and ends them again. The create methods set up a component from
 * the current ripper, turn design units into a place on the ground, and hand it to addComponent,
 * which puts it both in componentsAr and on the ground's holder. drawFrom must come before the
 * methods that use pictures. Clearing undoes both steps, after the component has ended its own
 * work.
 */
#include "common/widgets/ComponentOwner.h"

#include <algorithm>

#include "common/records/FlashVarsVO.h"
#include "common/tools/events/CustomEvent.h"
#include "common/tools/sound/SoundManager.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/text/FteTextComponent.h"
#include "stage/library/Library.h"

namespace common {

// Defined here, where the component headers are included; the header only forward-declares the
// classes.
ComponentOwner::ComponentOwner() = default;
ComponentOwner::~ComponentOwner() = default;

// Walks the direct children on the display, not componentsAr. Children that are no QMComponent are
// skipped, and a component inside another container is not reached from here.
void ComponentOwner::lockInputFocus() {
  for (int i = 0; i < childCount(); ++i)
    if (auto* component = dynamic_cast<QMComponent*>(childAt(i))) component->lockInputFocus();
}

void ComponentOwner::unlockInputFocus() {
  for (int i = 0; i < childCount(); ++i)
    if (auto* component = dynamic_cast<QMComponent*>(childAt(i))) component->unlockInputFocus();
}

// The holder may be another container than this object, as a subclass can override ground(). The
// create methods all end here, so an override sees their components too.
void ComponentOwner::addComponent(QMComponent* component) {
  componentsAr.push_back(component);
  ground().holder->addChild(component);
}

void ComponentOwner::enableComponents() {
  // The copy keeps the loop valid and the components alive if enabling one changes the list.
  for (const auto& component : std::vector(componentsAr))
    if (component) component->enableMe();
}

void ComponentOwner::disableComponents() {
  for (const auto& component : std::vector(componentsAr))
    if (component) component->disableMe();
}

// The size is read anew for each step, so a component added meanwhile is stepped in the same pass.
// When one leaves during its step the rest move down, and its follower is next stepped in the
// following call.
void ComponentOwner::animateComponents() {
  // By index, so that a component may leave the list while it moves, without a copy in every frame.
  for (std::size_t i = 0; i < componentsAr.size(); ++i)
    if (QMComponent* component = componentsAr[i]; component && component->isAnimated) component->animateMe();
}

void ComponentOwner::clearComponents() {
  // Single components are left in the list here, and the whole list is emptied at the end.
  for (const auto& component : std::vector(componentsAr)) clearSingleComponent(component);
  componentsAr.clear();
}

void ComponentOwner::clearSingleComponent(QMComponent* component, bool removeFromComponentsAr) {
  if (!component) return;
  // Taking it off the display and the list may drop the last references, so this one keeps it
  // alive to the end of the method.
  const stage::Ref<QMComponent> kept = component;
  component->clearComponentData();
  // Asks its actual parent, which need not be this object or the ground's holder. A component that
  // stands outside this object keeps its place on the display.
  if (component->parent() && contains(component)) component->parent()->removeChild(component);
  // The parameter hides the method of the same name, so the call needs this.
  if (removeFromComponentsAr) this->removeFromComponentsAr(component);
}

// Takes out the first match only, and a component that is not in the list changes nothing.
void ComponentOwner::removeFromComponentsAr(QMComponent* component) {
  const auto place = std::find(componentsAr.begin(), componentsAr.end(), component);
  if (place != componentsAr.end()) componentsAr.erase(place);
}

stage::Ref<stage::LibraryClass> ComponentOwner::art(std::string_view className) {
  return stage::Library::instance().find(className);
}

void ComponentOwner::drawFrom(SpriteRipper* spriteRipper) { pictures_ = spriteRipper; }

// Only the offset is scaled, not the corner. With the corner at 10, 20 and a scale of 2, the point
// 5, 5 comes to 20, 30.
stage::Point ComponentOwner::placeOnGround(double x, double y) {
  const stage::Point corner = ground().corner;
  return {corner.x + x * scaleAmount(), corner.y + y * scaleAmount()};
}

void ComponentOwner::ripMovieClip(std::string_view title, stage::LibraryClass* clip) {
  pictures()->ripMovieClip(clip, title);
}

stage::Ref<ButtonComponent> ComponentOwner::createButton(std::string_view title, stage::Point place,
                                                         bool requiresLockedState,
                                                         bool requiresDeactivatedState) {
  const auto button = stage::make<ButtonComponent>();
  // The pictures must already be in the ripper under this title; the overload with a clip sees to
  // that. The title is also passed as the last argument.
  button->setupButtonComponent(pictures(), title, placeOnGround(place.x, place.y), title);
  // The extra states are prepared only on request, and before the button is added.
  if (requiresLockedState) button->setupLockedAnimAr();
  if (requiresDeactivatedState) button->setupDeactivatedAnimAr();
  addComponent(button);
  return button;
}

stage::Ref<ButtonComponent> ComponentOwner::createButton(std::string_view title, stage::LibraryClass* clip,
                                                         double x, double y, bool requiresLockedState,
                                                         bool requiresDeactivatedState) {
  // The clip has to be drawn first, since the other overload looks for its pictures by title.
  pictures()->ripButton(clip, title);
  return createButton(title, {x, y}, requiresLockedState, requiresDeactivatedState);
}

stage::Ref<StaticSpriteComponent> ComponentOwner::createStaticSprite(std::string_view title,
                                                                     stage::Point place) {
  const auto sprite = stage::make<StaticSpriteComponent>();
  sprite->setupStaticSpriteComponent(pictures(), title, placeOnGround(place.x, place.y));
  addComponent(sprite);
  return sprite;
}

stage::Ref<StaticSpriteComponent> ComponentOwner::createStaticSprite(std::string_view title,
                                                                     stage::LibraryClass* clip, double x,
                                                                     double y) {
  // Drawn first for the same reason as with the button.
  pictures()->ripSprite(clip, title);
  return createStaticSprite(title, {x, y});
}

// Needs no ripper, so it works before drawFrom. Only the place is scaled here; the settings are
// passed on as they are.
stage::Ref<FteTextComponent> ComponentOwner::createText(const std::string& text, double x, double y,
                                                        const TextSettings& settings) {
  const auto component = stage::make<FteTextComponent>();
  component->createTextFromString(text, settings);
  component->setPosition(placeOnGround(x, y));
  addComponent(component);
  return component;
}

bool ComponentOwner::playingOnComputer() { return FlashVarsVO::getInstance().playingOnComputer(); }

SoundManager& ComponentOwner::soundManager() { return SoundManager::getInstance(); }

void ComponentOwner::sendCustomEvent(std::string_view eventName, const stage::Value& eventBody) {
  dispatchEvent(CustomEvent(eventName, eventBody));
}

}  // namespace common
