#pragma once

#include "arcade/module/ArcadeGame.h"
#include "arcade/screens/ArcadeShell.h"
#include "common/tools/consts/ColourConsts.h"
#include "common/widgets/text/FteTextComponent.h"

namespace arcade {

// Base of the arcade's menu screens: a white box with what belongs to the screen, before the background of
// its game.
class ArcadeMenuShell : public ArcadeShell {
 public:
  // To be called first. The game's own background stands behind the menu unless there is another one.
  void setGame(const ArcadeGame& game, const char* background = nullptr);

 protected:
  enum class ContentBox { SMALL, LARGE };

  explicit ArcadeMenuShell(ContentBox contentBox = ContentBox::LARGE) : contentBox_(contentBox) {}

  void buildStage() override;
  virtual void createComponents() {}
  const ArcadeGame& game() const { return *game_; }

  // Or gives the title another text.
  void createTitle(const std::string& text);
  stage::Ref<common::FteTextComponent> write(const std::string& text, double x, double y, double fontSize,
                                             double maxWidth,
                                             std::uint32_t colour = common::ColourConsts::ARCADE_UI_GREY);

 private:
  const ArcadeGame* game_ = nullptr;
  const char* background_ = nullptr;
  ContentBox contentBox_;
  stage::Ref<common::FteTextComponent> title_;
};

}  // namespace arcade
