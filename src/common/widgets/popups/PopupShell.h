#pragma once

#include "common/widgets/QMView.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/popups/DarkCoverComponent.h"

namespace common {

// Base of every popup: a dark cover over the whole screen and a picture in its middle that carries the rest.
// The owner makes it, gives it the settings (setFlashVarsVO), calls setupMe(), shows it, and at its event
// clears it and takes it off the display.
class PopupShell : public QMView {
 public:
  // What sounds goes on when a popup ends, above all the click of its button.
  PopupShell() { allowedToClearSoundManager = false; }

  virtual void setupMe();
  // An invisible cover still catches the taps.
  void setDarkCoverShouldBeZeroAlpha(bool darkCoverShouldBeZeroAlpha);

  void enable() override;
  void disable() override;

  // Tells that the popup is closed, and ends it.
  virtual void closePopup();
  // Each call sends PopupEvent::REMOVE_ME as a plain event.
  void clearViewData() override;

 protected:
  // Subclasses call the base first, then add their content.
  virtual void buildStage();
  // A subclass gives its own class, or makes no backing at all.
  virtual void createBacking(stage::LibraryClass* backingAssetClass = nullptr);
  virtual void onButtonClick(stage::Event&) {}
  virtual void onButtonRollOver(stage::Event&) {}

  void sendPopupEvent(std::string_view eventName, const stage::Value& eventBody = {});

  // The backing, from its corner; before it stands, the screen.
  Ground ground() override {
    if (backingComponent) return {backingComponent, {}};
    return {this, {}};
  }

  stage::Ref<DarkCoverComponent> darkCoverComponent;
  stage::Ref<StaticSpriteComponent> backingComponent;

 private:
  void createDarkCover();
  void shakeMe();

  bool darkCoverShouldBeZeroAlpha_ = false;
  double scaledDefaultX_ = 0;
};

}  // namespace common
