#pragma once

#include <map>

#include "common/tools/QMTimer.h"
#include "common/widgets/ComponentOwner.h"
#include "stage/time/Tween.h"

namespace common {

// Who owns what, for components and screens alike. A parent owns its children by Ref, in componentsAr and in
// the display tree. What runs for an object (listeners on anything, timers, tweens, delayed calls, requests)
// is bound to it by naming it as the owner of the callback; clearing the object ends all of that at once, for
// good, and may be done twice and in the middle of its own call: what is dropped lives until the turn is
// over.

// Base of every widget. Its owner sets it up, adds it, enables it and clears it.
class QMComponent : public ComponentOwner {
 public:
  QMComponent();

  // Whether it reacts to the user and moves. Its components follow.
  virtual void enableMe();
  virtual void disableMe();
  bool enabled() const { return enabled_; }

  // A locked component sends no plain events. What else the lock does is up to each widget.
  virtual void lockMe() { locked_ = true; }
  virtual void unlockMe() { locked_ = false; }
  bool locked() const { return locked_; }

  // Whether animateMe() is called in every frame. It does nothing while disabled.
  bool isAnimated = false;
  virtual void animateMe();

  // Makes the tween by which the operations below move the component. The first duration stays.
  virtual void enableTween(double duration = 1);
  // Forgets the tween; a movement under way goes on to its end.
  virtual void disableTween() { tween_ = nullptr; }
  // Without a tween these do nothing.
  virtual void tweenTo(const stage::Point& pos);
  virtual void tweenXto(double xVal);
  virtual void tweenYto(double yVal);
  virtual void tweenParams(const std::map<std::string, double>& params);
  virtual void onTweenComplete(const stage::Tween::Handler& func);
  bool tweenEnabled() const { return tween_; }
  stage::Tween* tween() const { return tween_; }

  // Ends a movement and puts the component there.
  virtual void setPosition(const stage::Point& newPoint);
  using Container::bounds;
  // In the parent's axes, with the sizes that layouts see.
  stage::Rectangle bounds() const { return {x(), y(), width(), height()}; }

  // By name and group containers find their components.
  const std::string& componentName() const { return componentName_; }
  virtual void setComponentName(std::string_view componentName) { componentName_ = componentName; }
  const std::string& groupName() const { return groupName_; }
  virtual void setGroupName(std::string_view groupName) { groupName_ = groupName; }
  // Whatever the owner wants to read back when the component reports.
  const stage::Value& qmMetaData() const { return qmMetaData_; }
  virtual void setQmMetaData(const stage::Value& qmMetaData) { qmMetaData_ = qmMetaData; }
  // Whether a draggable box may drag it.
  bool isDragAndDropComponent = true;

  // Ends the component; to rebuild the contents of a living one use clearComponents(). It stays in its
  // parent, which removes it (see clearSingleComponent). Widgets that hold more than their components release
  // it here and call the base.
  virtual void clearComponentData();

 protected:
  // A plain bubbling event; while locked only with the override.
  void sendEvent(std::string_view action, bool lockOverride = false);

  // Called by the tween that enableTween() makes.
  virtual void defaultTweenComplete(stage::Tween&) {}

  void clearComponents() override;
  // Stacks the listed children among themselves in the order of the list, in the places that they have now.
  void reorderComponents(const std::vector<stage::Ref<QMComponent>>& compsAr);

  // Restarts the given timer with its old values, or makes a new one when there is none or it was cleared:
  //   timer_ = createQMTimer(timer_, 1000, 1, nullptr, {this, &Me::onEnd});
  stage::Ref<QMTimer> createQMTimer(QMTimer* timer, double duration, int numCycles = 0,
                                    const stage::Callback<>& onCycleFunc = {},
                                    const stage::Callback<>& onCompleteFunc = {}, bool autoStart = true);
  void clearAllQMTimers();

 private:
  void endTween();

  bool enabled_ = false;
  bool locked_ = false;
  stage::Ref<stage::Tween> tween_;
  std::string componentName_;
  std::string groupName_;
  stage::Value qmMetaData_;
  std::vector<stage::Ref<QMTimer>> qmTimersVec_;
};

}  // namespace common
