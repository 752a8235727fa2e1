#pragma once

#include "arcade/play/UIJoystickComponent.h"
#include "arcade/play/UIShell.h"
#include "common/tools/events/CustomEvent.h"

namespace turtleknock {

// The controls over the game: a joystick that moves the cross-hair, and the Fire button. While the joystick
// pushes the cross-hair into a strip at the side of the screen, the camera scrolls that way.
class TurtleKnockAIRUIView : public arcade::UIShell {
 public:
  void enable() override;
  void disable() override;
  // For good: the round is over.
  void lock();

  void handleUIPauseGame() override { disable(); }
  void handleUIResumeGame() override { enable(); }

 protected:
  void buildStage() override;
  void viewEnterFrameLoop(stage::Event& event) override;
  void onButtonClick(const std::string& buttonName) override;

 private:
  void onJoystickMoved(const common::CustomEvent& event);
  void onJoystickDragStarted() { isScrollingAllowed_ = true; }
  void onJoystickDragStopped();
  void sendCrosshairPos();
  void scroll();
  void stopScrolling();

  stage::Ref<common::StaticSpriteComponent> crosshair_;
  stage::Ref<arcade::UIJoystickComponent> joystick_;
  // Where the cross-hair may be.
  stage::Rectangle range_;
  std::optional<stage::Point> lastPosSent_;
  // The cross-hair's last step to the side.
  double deltaX_ = 0;
  bool isScrollingAllowed_ = true;
  bool isScrolling_ = false;
  bool isLocked_ = false;
};

}  // namespace turtleknock
