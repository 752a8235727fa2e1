/*
 * Builds a menu screen in a fixed order: the background, the white box, then whatever the subclass
 * adds in createComponents(). setGame() has to run before setup(), because buildStage() reads the
 * background and subclasses may ask for game().
 */
#include "arcade/screens/ArcadeMenuShell.h"

namespace arcade {

namespace {

constexpr stage::Point TITLE{65, 185};
constexpr double TITLE_SIZE = 32;
constexpr double TITLE_WIDTH = 500;

}  // namespace

void ArcadeMenuShell::setGame(const ArcadeGame& game, const char* background) {
  // Only the address is kept, so the game must outlive the screen.
  game_ = &game;
  background_ = background ? background : game.menuBackground;
}

void ArcadeMenuShell::buildStage() {
  // Skipped when neither the caller nor the game has named a background.
  if (background_) createBackground(art(background_));
  if (contentBox_ == ContentBox::SMALL)
    createStaticSprite("ArcadeMenuShell.smallContentBox", art("UISmallWhiteContentBox"), 625, 142);
  else
    createStaticSprite("ArcadeMenuShell.largeContentBox", art("UiLargeWhiteContentBox"), 38, 142);
  createComponents();
}

void ArcadeMenuShell::createTitle(const std::string& text) {
  // The first call creates the title; later ones reuse it, so no second text is laid over the
  // first.
  if (title_)
    title_->setText(text);
  else
    title_ = write(text, TITLE.x, TITLE.y, TITLE_SIZE, TITLE_WIDTH);
}

stage::Ref<common::FteTextComponent> ArcadeMenuShell::write(const std::string& text, double x, double y,
                                                            double fontSize, double maxWidth,
                                                            std::uint32_t colour) {
  return createText(text, x, y,
                    {.fontSize = fontSize,
                     .maxWidth = maxWidth,
                     .fontName = common::FontConsts::CFF_MIKADO_BOLD,
                     .fontColor = colour});
}

}  // namespace arcade
