#include "arcade/screens/InstructionsShell.h"

namespace arcade {

namespace {

constexpr const char* PANEL = "Penpen.InstructionsPanel";
constexpr const char* PREV_BTN = "Penpen.PrevBtn";
constexpr const char* NEXT_BTN = "Penpen.NextBtn";

}  // namespace

void InstructionsShell::createComponents() {
  if (!game().instructionsPanel) return;
  panel_ = createAnimatedSprite(PANEL, art(game().instructionsPanel), 63, 248);
  panel_->freezeAnim();
  text_ = write("", 64, 546, 20, 567, common::ColourConsts::ARCADE_INSTRUCTION_GREY);
  createButton(PREV_BTN, art("UiBtnInstructionsBack"), 64, 663);
  createButton(NEXT_BTN, art("UiBtnInstructionsNext"), 526, 663);
  pageLabel_ = write("", 265, 668, 32, 200);
  createTitle("Instructions");
  turnTo(0);
}

void InstructionsShell::onButtonClick(const std::string& buttonName) {
  if (buttonName == PREV_BTN) return turnTo(page_ - 1);
  if (buttonName == NEXT_BTN) return turnTo(page_ + 1);
  ArcadeMenuShell::onButtonClick(buttonName);
}

void InstructionsShell::turnTo(int page) {
  const int pages = panel_->getTotalFrames();
  if (pages == 0) return;
  page_ = (page + pages) % pages;
  panel_->overrideCurAnimFrame(page_);
  const auto texts = game().instructionsTexts;
  text_->setText(page_ < static_cast<int>(texts.size()) ? texts[page_] : "");
  pageLabel_->setText("Page " + std::to_string(page_ + 1) + " of " + std::to_string(pages));
}

}  // namespace arcade
