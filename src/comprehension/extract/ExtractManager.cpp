/*
 * Turns the record of a reading text into one box with pages to turn. The builder name in the
 * text's style picks a row of a table, and that row supplies the paper, a function that makes the
 * page builder and a function that binds the finished pages. The corners are ripped first, then
 * the pages are built, and only then are they bound into a book, a single-page or a double-page
 * container. All of these steps share one sprite ripper, where pictures are asked for by title, so
 * a picture has to be ripped before a sprite is made from it.
 */
#include "comprehension/extract/ExtractManager.h"

#include "common/pages/FlippingDoublePageContainer.h"
#include "common/pages/FlippingSinglePageContainer.h"
#include "common/pages/HardCoverBook.h"
#include "common/records/QMStaticVars.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/tools/QMLogger.h"
#include "comprehension/extract/ArticleExtractBuilder2.h"
#include "comprehension/extract/DoublePageExtractBuilder.h"
#include "comprehension/extract/EssayExtractBuilder2.h"
#include "stage/library/Library.h"

namespace comprehension {

using common::HardCoverBook;
using Pages = ExtractBuilderV2::Pages;

namespace {

constexpr double CORNER_SIZE = 0.3;
constexpr double ARTICLE_TURN_SECONDS = 0.5;
constexpr const char* BINDERS = "EssayBinders";
// Below the top of the pages, in design units.
constexpr double BINDERS_Y = 50;

// Design units of artwork, in pixels.
double scaled(double size) {
  // With a rescale of 0.8 and a scaleAmount of 1.5, a width of 620 gives 620 * 0.8 * 1.5 = 744
  // pixels.
  return size * common::CompreModuleVO::getInstance().compreArtworkRescale() *
         common::QMStaticVars::scaleAmount();
}

void rip(common::SpriteRipper* ripper, const char* libraryClass, const char* title) {
  // Only the artwork rescale is passed on here, without the scaleAmount factor that scaled() adds
  // for places in pixels.
  const double scale = common::CompreModuleVO::getInstance().compreArtworkRescale();
  ripper->ripSprite(stage::Library::instance().find(libraryClass), title, scale, scale, false);
}

stage::Ref<common::StaticSpriteComponent> sprite(common::SpriteRipper* ripper, const char* title) {
  const auto made = stage::make<common::StaticSpriteComponent>();
  made->setupStaticSpriteComponent(ripper, title);
  return made;
}

stage::Ref<common::PageFlipBtnComponent> corner(common::SpriteRipper* ripper, const char* title) {
  const auto made = stage::make<common::PageFlipBtnComponent>();
  made->setupComponent(ripper, title);
  return made;
}

// Each gives the pages their container.
using Bind = stage::Ref<common::QMComponent> (*)(common::SpriteRipper* ripper, const ExtractPaper& paper,
                                                 const Pages& pages);

// The paper goes unused, because createBook works from the ripper and the pages alone. The inside
// of the book is ripped beforehand, under the title that HardCoverBook declares for it.
stage::Ref<common::QMComponent> bindBook(common::SpriteRipper* ripper, const ExtractPaper&,
                                         const Pages& pages) {
  rip(ripper, "BookInside", HardCoverBook::BOOK_INSIDE);
  return HardCoverBook::createBook(ripper, pages);
}

// An article shows one sheet at a time, so a single base picture is enough. Both article rows of
// the table name the same picture for left and right, which is why taking the left one loses
// nothing.
stage::Ref<common::QMComponent> bindArticle(common::SpriteRipper* ripper, const ExtractPaper& paper,
                                            const Pages& pages) {
  const auto container = stage::make<common::FlippingSinglePageContainer>();
  container->setPageBase(sprite(ripper, paper.left));
  container->setSpeed(ARTICLE_TURN_SECONDS);
  for (const auto& page : pages) container->addPage(page);
  container->makeCorners(corner(ripper, HardCoverBook::PREVIOUS_CORNER),
                         corner(ripper, HardCoverBook::NEXT_CORNER), scaled(paper.width),
                         scaled(paper.height));
  return container;
}

// Binds two pages side by side. The container is given the width of one page, not of the pair.
stage::Ref<common::QMComponent> bindFolder(common::SpriteRipper* ripper, const ExtractPaper& paper,
                                           const Pages& pages) {
  const auto container = stage::make<common::FlippingDoublePageContainer>();
  container->setupComponent(scaled(paper.width), corner(ripper, HardCoverBook::PREVIOUS_CORNER),
                            corner(ripper, HardCoverBook::NEXT_CORNER));
  for (const auto& page : pages) container->addPage(page);
  rip(ripper, BINDERS, BINDERS);
  const auto rings = sprite(ripper, BINDERS);
  // The middle of the rings lies on the seam between the pages. With both scales at 1, a page 620
  // wide and rings 40 wide, x is 620 - 20 = 600, so the rings reach from 600 to 640.
  rings->setPlace(scaled(paper.width) - rings->width() / 2, scaled(BINDERS_Y));
  container->setBinding(rings);
  return container;
}

using MakeBuilder = std::unique_ptr<ExtractBuilderV2> (*)(const ExtractPaper& paper,
                                                          common::SpriteRipper* ripper);
// Gives each builder class a plain function of the same signature, so that the table can hold a
// pointer to it. The result is converted to a pointer to the base class.
template <class Builder>
std::unique_ptr<ExtractBuilderV2> make(const ExtractPaper& paper, common::SpriteRipper* ripper) {
  return std::make_unique<Builder>(paper, ripper);
}

// One row of the table: a builder name and all that depends on it. The paper measures one page and
// the last two sizes the whole, so a folder of two pages 620 wide is 1240 wide, while an article
// has the same size in both.
struct Look {
  const char* builder;
  MakeBuilder make;
  ExtractPaper paper;
  Bind bind;
  // Of the whole, in design units.
  double width;
  double height;
};

// The first entry of a row is compared with the text's data, so it must keep its exact spelling.
// Rows may share functions: the lined and the blank dual pages differ only in their pictures. A
// new look needs a row here, and new functions only if its pages or binding differ.
constexpr Look LOOKS[] = {
    {"Book", make<BookExtractBuilder2>, {600, 600, "BookLeftPage", "BookRightPage"}, bindBook, 1256, 641},
    {"NewspaperArticle",
     make<ArticleExtractBuilder2>,
     {1246, 638, "NewspaperArticle", "NewspaperArticle"},
     bindArticle,
     1246,
     638},
    {"FeatureArticle",
     make<FeatureArticleExtractBuilder2>,
     {1246, 638, "FeatureArticle", "FeatureArticle"},
     bindArticle,
     1246,
     638},
    {"Essay",
     make<EssayExtractBuilder2>,
     {620, 650, "EssayLeftPage", "EssayRightPage"},
     bindFolder,
     1240,
     650},
    {"DualPageLined",
     make<DualExtractBuilder2>,
     {620, 650, "EssayLeftPage", "EssayRightPage"},
     bindFolder,
     1240,
     650},
    {"DualPageBlank",
     make<DualExtractBuilder2>,
     {620, 650, "BlankLeftPage", "BlankRightPage"},
     bindFolder,
     1240,
     650},
    {"DualPageWhite",
     make<ReportExtractBuilder2>,
     {620, 650, "DualPageWhiteLeft", "DualPageWhiteRight"},
     bindFolder,
     1240,
     650},
};

}  // namespace

stage::Ref<common::QMComponent> ExtractManager::generateExtract(const stage::Value& extract) {
  const std::string builder = extract.get("style").get("builder").toText();
  const auto look = std::find_if(std::begin(LOOKS), std::end(LOOKS),
                                 [&](const Look& each) { return each.builder == builder; });
  if (look == std::end(LOOKS)) {
    common::QMLogger::error(common::QMError("Tried to build an unexpected extract type"),
                            stage::Record{{"extractStyleBuilder", builder}});
    // The caller gets an empty component instead of null.
    return stage::make<common::QMComponent>();
  }
  // The corners of the article and folder bindings are made from these two titles, so they are
  // ripped before a binder runs.
  for (const auto& [libraryClass, title] :
       {std::pair("assets.reading.PageFlipLeft", HardCoverBook::PREVIOUS_CORNER),
        std::pair("assets.reading.PageFlipRight", HardCoverBook::NEXT_CORNER)})
    spriteRipper_->ripMovieClip(stage::Library::instance().find(libraryClass), title, CORNER_SIZE,
                                CORNER_SIZE);
  // The builder is a temporary that ends with this statement; only the pages it returns are kept.
  const Pages pages = look->make(look->paper, spriteRipper_)->buildExtract(extract);
  const double scale = common::CompreModuleVO::getInstance().compreArtworkRescale();
  // The holder is sized without scaleAmount, unlike the places inside the bindings: 1240 by 650 at
  // a rescale of 0.8 becomes 992 by 520.
  const auto holder = stage::make<common::Box>(0, look->width * scale, look->height * scale);
  holder->addComponent(look->bind(spriteRipper_, look->paper, pages));
  return holder;
}

}  // namespace comprehension
