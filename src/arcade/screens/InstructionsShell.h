#pragma once

#include <span>

#include "arcade/screens/ArcadeMenuShell.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace arcade {

// Base of a game's instructions: a clip with one picture a page, and a text under it. A game calls
// createInstructionPanel() in createComponents().
class InstructionsShell : public ArcadeMenuShell {
 public:
  std::string_view viewName() const override { return common::ViewNamesConsts::ARCADE_INSTRUCTIONS_VIEW; }

 protected:
  void createInstructionPanel(stage::LibraryClass* panelAsset, std::span<const char* const> texts,
                              double x = 63, double y = 248);
  void onButtonClick(const std::string& buttonName) override;

 private:
  void turnTo(int page);

  std::vector<std::string> texts_;
  int page_ = 0;
  stage::Ref<common::AnimatedSpriteComponent> panel_;
  stage::Ref<common::FteTextComponent> text_;
  stage::Ref<common::FteTextComponent> pageLabel_;
};

}  // namespace arcade
