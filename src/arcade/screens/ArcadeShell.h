#pragma once

#include "common/widgets/QMView.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace arcade {

// Base of the menu screens, bars and HUDs of the arcade. Their mediators set them up.
class ArcadeShell : public common::QMView {
 public:
  static constexpr const char* BACK_BTN_CLICKED = "ArcadeShell.backBtnClicked";

  virtual void setup();
  void enable() override;
  void disable() override;

 protected:
  static constexpr const char* BACK_BTN = "backBtn";

  // In this order.
  virtual void ripSprites() {}
  virtual void buildStage() {}

  void createBackBtn(stage::LibraryClass* asset, double x, double y);
  // Subclasses take their own buttons, by name, and pass on the others.
  virtual void onButtonClick(const std::string& buttonName);

 private:
  void onClick(const stage::Event& event);
};

}  // namespace arcade
