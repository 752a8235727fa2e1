/*
 * Fills a double-page book with nine pages and makes it ready to turn. The corner buttons go in
 * with the page size, then the pages are added, and enabling comes last. All pages tell the same
 * story; the number before it, the shade of the paper and the colour of the panel tell neighbours
 * apart.
 */
#pragma once

#include "common/pages/FlippingDoublePageContainer.h"
#include "common/widgets/QMView.h"
#include "common/widgets/text/FteTextComponent.h"
#include "gallery/Page.h"

namespace gallery {

// A book to turn the pages of.
class BookPage : public Page {
 protected:
  void created() override {
    const auto ripper = stage::make<common::SpriteRipper>();
    const auto corner = [&](const char* name) {
      // Ripping comes first, as the button is set up from the ripper by this name.
      ripper->ripMovieClip(stage::Library::instance().find(name), name, 0.9, 0.9);
      const auto button = stage::make<common::PageFlipBtnComponent>();
      button->setupComponent(ripper, name);
      return button;
    };
    book_->setupComponent(SIZE, corner("PageFlipLeft"), corner("PageFlipRight"));
    for (int i = 0; i < 9; ++i) book_->addPage(page(i));
    // SIZE is the side of one page, so the open book is 1080 wide and starts at 100, in the middle
    // of 1280.
    book_->setPlace((WIDTH - 2 * SIZE) / 2, 90);
    addChild(book_);
    book_->enableMe();
  }

 private:
  static constexpr double SIZE = 540;

  static stage::Ref<common::QMComponent> page(int number) {
    static constexpr const char* STORY =
        "One morning the ferry did not come. Nils stood on the pier with his bag and his sister's drum, and "
        "looked out into the fog. Something large was breathing there.\n \nIt breathed in, and the fog moved "
        "a "
        "little way back. It breathed out, and the pier was gone again. \"Good morning,\" said Nils, since "
        "nobody else was there to say it. The breathing stopped.";
    const auto page = stage::make<common::QMComponent>();
    page->graphics().fillRectangle({0, 0, SIZE, SIZE}, number % 2 ? 0xFFFDF4 : 0xFFF8E6);
    // Page 5 has the colour of page 0 again. The divisor must not exceed the length of COLOURS, or
    // the read goes past its end.
    page->graphics().fillRounded({40, 36, SIZE - 80, 150}, 40, 40, COLOURS[number % 5]);
    const auto text = stage::make<common::FteTextComponent>(0, SIZE - 90);
    text->createTextFromString(std::to_string(number) + ". " + STORY,
                               {.fontSize = 21, .fontColor = 0x33302A});
    text->setPlace(44, 210);
    page->addChild(text);
    return page;
  }

  static constexpr std::uint32_t COLOURS[] = {0x8FD0EE, 0xF0B840, 0xD85050, 0x7DB46C, 0x9C86C8};

  stage::Ref<common::FlippingDoublePageContainer> book_ = stage::make<common::FlippingDoublePageContainer>();
};

}  // namespace gallery
