/*
 * Builds a set of three coloured pages with a base and lets corner buttons turn them. The
 * container gets its pages, base, speed and corners first and is enabled last, when all parts are
 * in place. The pages are drawn from rectangles alone and told apart by colour.
 */
#pragma once

#include "common/pages/FlippingSinglePageContainer.h"
#include "gallery/Page.h"

namespace gallery {

// Single pages that turn at a tap on their corners.
class ArticlePage : public Page {
 protected:
  void created() override {
    const auto ripper = stage::make<common::SpriteRipper>();
    const auto corner = [&](const char* name) {
      // The clip is ripped under this name first, since the button is then set up from the ripper
      // by the same name.
      ripper->ripMovieClip(stage::Library::instance().find(name), name, 0.4, 0.4);
      const auto button = stage::make<common::PageFlipBtnComponent>();
      button->setupComponent(ripper, name);
      return button;
    };
    for (const std::uint32_t colour : {0x8FD0EE, 0xF0B840, 0x7DB46C}) pages_->addPage(page(colour));
    pages_->setPageBase(page(0xC8C0B0));
    pages_->setSpeed(0.5);
    pages_->makeCorners(corner("PageFlipLeft"), corner("PageFlipRight"));
    pages_->setPlace(40, 40);
    addChild(pages_);
    pages_->enableMe();
  }

 private:
  static stage::Ref<common::QMComponent> page(std::uint32_t colour) {
    const auto page = stage::make<common::QMComponent>();
    page->graphics().fillRectangle({0, 0, 1200, 620}, 0xFFFDF4);
    page->graphics().fillRectangle({40, 40, 1120, 90}, colour);
    // Columns start at 40, 424 and 808; the last ends at 1160, flush with the bar above.
    for (int column = 0; column < 3; ++column)
      for (int line = 0; line < 14; ++line)
        page->graphics().fillRectangle({40 + column * 384.0, 160 + line * 30.0, 352, 14}, colour, 0.4);
    return page;
  }

  stage::Ref<common::FlippingSinglePageContainer> pages_ = stage::make<common::FlippingSinglePageContainer>();
};

}  // namespace gallery
