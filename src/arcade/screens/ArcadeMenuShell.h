#pragma once

#include "arcade/screens/ArcadeShell.h"
#include "common/tools/consts/ColourConsts.h"
#include "common/widgets/text/FteTextComponent.h"

namespace arcade {

// Base of the arcade's menu screens: a white box with what belongs to the screen. A game's screen puts its
// background first and then calls the base's buildStage().
class ArcadeMenuShell : public ArcadeShell {
 protected:
  enum class ContentBox { SMALL, LARGE };

  explicit ArcadeMenuShell(ContentBox contentBox = ContentBox::LARGE) : contentBox_(contentBox) {}

  void buildStage() override;
  virtual void createComponents() {}

  // Or gives the title another text.
  void createTitle(const std::string& text);
  stage::Ref<common::FteTextComponent> write(const std::string& text, double x, double y, double fontSize,
                                             double maxWidth,
                                             std::uint32_t colour = common::ColourConsts::ARCADE_UI_GREY);

 private:
  ContentBox contentBox_;
  stage::Ref<common::FteTextComponent> title_;
};

}  // namespace arcade
