#pragma once

#include "arcade/screens/ArcadeMenuShell.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace arcade {

// A game's instructions: a clip with one picture a page, and a text under it.
class InstructionsShell : public ArcadeMenuShell {
 public:
  std::string_view viewName() const override { return common::ViewNamesConsts::ARCADE_INSTRUCTIONS_VIEW; }

 protected:
  void createComponents() override;
  void onButtonClick(const std::string& buttonName) override;

 private:
  void turnTo(int page);

  int page_ = 0;
  stage::Ref<common::AnimatedSpriteComponent> panel_;
  stage::Ref<common::FteTextComponent> text_;
  stage::Ref<common::FteTextComponent> pageLabel_;
};

}  // namespace arcade
