#include "common/widgets/popups/MenuSpellingWordListPopupView.h"

#include "common/tools/consts/ColourConsts.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/FteTextComponent.h"

namespace common {

namespace {

constexpr double HEADER_WIDTH = 500;
constexpr double WORD_WIDTH = 175;
constexpr std::size_t WORDS_IN_COLUMN = 8;

stage::Ref<FteTextComponent> write(const std::string& words, double fontSize, double maxWidth,
                                   std::uint32_t colour) {
  const auto text = stage::make<FteTextComponent>(0, maxWidth);
  text->createTextFromString(words, {.fontSize = fontSize,
                                     .fontName = FontConsts::CFF_GOTHAM,
                                     .fontColor = colour,
                                     .alignment = QMAlignment::ALIGN_LEFT});
  return text;
}

}  // namespace

void MenuSpellingWordListPopupView::createBacking(stage::LibraryClass*) {
  PopupShell::createBacking(art("SpellingPopupPanelSmall"));
}

void MenuSpellingWordListPopupView::buildStage() {
  PopupShell::buildStage();
  createHeader();
  createButton("SpellingNodeLaunchView.SpellingCloseBtnName", art("NewCloseBtn"))
      ->setPlace(806 * scaleAmount(), translateY(163));
  createWordList();
}

void MenuSpellingWordListPopupView::createHeader() {
  const auto holder = stage::make<VBox>(0, HEADER_WIDTH);
  holder->addComponent(write(list_->title, 15, HEADER_WIDTH, ColourConsts::WHITE));
  holder->addComponent(write(list_->parentTitle, 25, HEADER_WIDTH, ColourConsts::WHITE));
  holder->applyStyle(QMAlignment::ALIGN_LEFT);
  holder->setPlace(370 * scaleAmount(), translateY(210));
  addComponent(holder);
  headerHolder_ = holder;
}

void MenuSpellingWordListPopupView::createWordList() {
  const double top = headerHolder_->y() + headerHolder_->height() + rescaleH(50);
  double x = headerHolder_->x() + 15 * scaleAmount();
  stage::Ref<VBox> column;
  for (std::size_t i = 0; i < list_->wordListAr.size(); ++i) {
    if (i % WORDS_IN_COLUMN == 0) {
      column = stage::make<VBox>(5);
      column->setPlace(x, top);
      addComponent(column);
      x += WORD_WIDTH * scaleAmount();
    }
    column->addComponent(write(list_->wordListAr[i], 15, WORD_WIDTH, ColourConsts::APP1_MENU_BROWN));
  }
}

void MenuSpellingWordListPopupView::closePopupFromOutside() {
  closePopup();
  sendEvent(SPELLING_LIST_CLOSED);
}

}  // namespace common
