#pragma once

#include <vector>

#include "common/records/device/ScaleTool.h"
#include "common/widgets/pictures/SpriteRipper.h"
#include "common/widgets/text/TextSettings.h"
#include "stage/display/Container.h"
#include "stage/library/LibraryClass.h"
#include "stage/values/Value.h"

namespace common {

class AnimatedSpriteComponent;
class ButtonComponent;
class FteTextComponent;
class QMComponent;
class SoundManager;
class StaticSpriteComponent;

// What screens and components have in common: the list of components that they own, enable and clear as one,
// and the way from the design space to the stage.
class ComponentOwner : public stage::Container {
 public:
  // While the on-screen keyboard is open, a tap beside the current input text does not leave it.
  virtual void lockInputFocus();
  virtual void unlockInputFocus();

 protected:
  ComponentOwner();
  ~ComponentOwner() override;

  // Where components go: what holds them on the display, and where the corner of the design space lies in it.
  struct Ground {
    stage::Container* holder;
    stage::Point corner;
  };
  virtual Ground ground() { return {this, {}}; }

  // Puts the component at the end of the list and on top of the ground.
  virtual void addComponent(QMComponent* component);
  void enableComponents();
  void disableComponents();
  // Steps the animated components of the list.
  void animateComponents();
  // Clears every component of the list and empties it; it may be filled again.
  virtual void clearComponents();
  // Ends the component's work and takes it off the display, wherever it stands in this object.
  virtual void clearSingleComponent(QMComponent* component, bool removeFromComponentsAr = false);
  virtual void removeFromComponentsAr(QMComponent* component);

  // A class of the library by its name.
  static stage::Ref<stage::LibraryClass> art(std::string_view className);
  // The ripper whose pictures the operations below use. A component is given one by its owner.
  void drawFrom(SpriteRipper* spriteRipper);
  SpriteRipper* pictures() const { return pictures_; }
  // Each makes one thing and adds it, at a place in design units from the ground's corner. The ripper knows
  // it by that title.
  stage::Ref<ButtonComponent> createButton(std::string_view title, stage::Point place = {},
                                           bool requiresLockedState = false,
                                           bool requiresDeactivatedState = false);
  stage::Ref<StaticSpriteComponent> createStaticSprite(std::string_view title, stage::Point place = {});
  template <class Component = AnimatedSpriteComponent>
  stage::Ref<Component> createAnimatedSprite(std::string_view title, stage::Point place = {}) {
    const auto sprite = stage::make<Component>();
    sprite->setupAnimatedSpriteComponent(pictures(), title, placeOnGround(place.x, place.y));
    addComponent(sprite);
    return sprite;
  }
  // The same, and the ripper draws the clip first.
  stage::Ref<ButtonComponent> createButton(std::string_view title, stage::LibraryClass* clip, double x = 0,
                                           double y = 0, bool requiresLockedState = false,
                                           bool requiresDeactivatedState = false);
  stage::Ref<StaticSpriteComponent> createStaticSprite(std::string_view title, stage::LibraryClass* clip,
                                                       double x = 0, double y = 0);
  template <class Component = AnimatedSpriteComponent>
  stage::Ref<Component> createAnimatedSprite(std::string_view title, stage::LibraryClass* clip, double x = 0,
                                             double y = 0) {
    ripMovieClip(title, clip);
    return createAnimatedSprite<Component>(title, {x, y});
  }
  stage::Ref<FteTextComponent> createText(const std::string& text, double x, double y,
                                          const TextSettings& settings = {});
  stage::Point placeOnGround(double x, double y);

  // Sends a CustomEvent.
  void sendCustomEvent(std::string_view eventName, const stage::Value& eventBody = {});

  // As in ScaleTool.
  static double translateX(double origX, bool nudgeIsRequired = true) {
    return ScaleTool::translateX(origX, nudgeIsRequired);
  }
  static double translateY(double origY, bool nudgeIsRequired = true) {
    return ScaleTool::translateY(origY, nudgeIsRequired);
  }
  static stage::Point translatePoint(double origX, double origY, bool nudgeIsRequired = true) {
    return ScaleTool::translatePoint(origX, origY, nudgeIsRequired);
  }
  static double rescaleX(double origX) { return ScaleTool::rescaleX(origX); }
  static double rescaleY(double origY) { return ScaleTool::rescaleY(origY); }
  static stage::Point rescalePoint(double origX, double origY) { return {rescaleX(origX), rescaleY(origY)}; }
  static double rescaleW(double origW) { return ScaleTool::rescaleW(origW); }
  static double rescaleH(double origH) { return ScaleTool::rescaleH(origH); }
  static double scaleAmount() { return ScaleTool::scaleAmount(); }
  static double widthScaleAmount() { return ScaleTool::widthScaleAmount(); }
  static int getStageWidth() { return ScaleTool::screenResX(); }
  static int getStageHeight() { return ScaleTool::screenResY(); }
  static bool playingOnComputer();
  static SoundManager& soundManager();

  std::vector<stage::Ref<QMComponent>> componentsAr;

 private:
  void ripMovieClip(std::string_view title, stage::LibraryClass* clip);

  stage::Ref<SpriteRipper> pictures_;
};

}  // namespace common
