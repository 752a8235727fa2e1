/*
 * Builds an open book from two mirrored halves of the cover's inside, with a page container laid
 * over them that has a button for each direction. All the laying out happens once, in the
 * constructor of Book; createBook() hands the result out as a plain QMComponent. A blank page goes
 * in ahead of the caller's pages, which puts the first of them on the right.
 */
#include "common/pages/HardCoverBook.h"

#include "common/pages/FlippingDoublePageContainer.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace common {

namespace {

// Where the pages lie on the cover, in design units.
constexpr double PAGES_Y = 12;

class Book : public QMComponent {
 public:
  // The list must not be empty: its front page gives the page size for the whole book.
  Book(SpriteRipper* spriteRipper, const std::vector<stage::Ref<QMComponent>>& pages) {
    drawFrom(spriteRipper);
    const auto right = createStaticSprite(HardCoverBook::BOOK_INSIDE);
    const auto left = createStaticSprite(HardCoverBook::BOOK_INSIDE);
    const double middle = right->width();
    right->setX(middle);
    left->setX(middle);
    // Mirrored about its own x, the left half reaches from the middle back to 0. With halves 400
    // wide they cover 0 to 400 and 400 to 800.
    left->setScaleX(-1);

    const auto container = stage::make<FlippingDoublePageContainer>();
    const double pageWidth = pages.front()->width();
    container->setupComponent(pageWidth, corner(HardCoverBook::PREVIOUS_CORNER),
                              corner(HardCoverBook::NEXT_CORNER));
    // The cover shows through.
    const auto blank = stage::make<QMComponent>();
    blank->graphics().fillRectangle({0, 0, pageWidth, pages.front()->height()}, 0, 0);
    container->addPage(blank);
    for (const auto& page : pages) container->addPage(page);
    // Puts the spine of the spread on the middle of the cover: with a middle of 400 and pages 380
    // wide the container starts at 20.
    container->setPlace(middle - pageWidth, PAGES_Y * scaleAmount());
    addComponent(container);
  }

 private:
  stage::Ref<PageFlipBtnComponent> corner(const char* name) {
    const auto button = stage::make<PageFlipBtnComponent>();
    button->setupComponent(pictures(), name);
    return button;
  }
};

}  // namespace

stage::Ref<QMComponent> HardCoverBook::createBook(SpriteRipper* spriteRipper,
                                                  const std::vector<stage::Ref<QMComponent>>& pages) {
  return stage::make<Book>(spriteRipper, pages);
}

}  // namespace common
