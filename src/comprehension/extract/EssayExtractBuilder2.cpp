/*
 * Builds handwritten pages that alternate between left and right, each with a title, a date and a
 * numbered bug in the footer. Both page methods only prepare boxes for the text and hand them to
 * createPageOf, which adds the page, shifts its parts past the margin and turns isRightNext_ over.
 * The footers are filled after all pages exist and find the outer edge from the number alone, so
 * the order of sides and the numbering must stay in step.
 */
#include "comprehension/extract/EssayExtractBuilder2.h"

#include "common/records/QMStaticVars.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/text/FteWordComponent.h"
#include "stage/library/Library.h"

namespace comprehension {

using common::HBox;
using common::QMAlignment;
using common::VBox;

namespace {

constexpr const char* PAGE_BUG = "EssayPageBug";
constexpr double ROOM_ABOVE_HEADER = 5;
constexpr double ROOM_BESIDE_IMAGE = 20;
constexpr double IMAGE_PART = 0.4;
constexpr double IMAGE_TILT = -3;
// From the outer edge of the page, and of the number below the middle of its bug.
constexpr double BUG_X = 60;
constexpr double NUMBER_Y = 6;

}  // namespace

EssayExtractBuilder2::EssayExtractBuilder2(const ExtractPaper& paper, common::SpriteRipper* spriteRipper)
    : ExtractBuilderV2(paper, spriteRipper) {
  spriteRipper->ripSprite(stage::Library::instance().find(PAGE_BUG), PAGE_BUG, scale(), scale(), false);
  ink.underlinesItalics = true;
}

void EssayExtractBuilder2::additionalParams(const stage::Value& look) {
  ink.colour = look.get("penColour").toInteger();
  // A look without these fields keeps the defaults of the class.
  if (look.has("inPageTitleFontSize"))
    inPageTitleFontSize_ = look.get("inPageTitleFontSize").toInteger() * scale();
  if (look.has("marginSize")) marginSize_ = look.get("marginSize").toInteger() * scale();
}

void EssayExtractBuilder2::createPage() { createPageOf(makeTextBox(textWidth(), contentHeight())); }

void EssayExtractBuilder2::createTitlePage() {
  if (!titleImage()) return createPage();
  const double unit = common::QMStaticVars::scaleAmount();
  // Whole lines, so that the text below stands on those of the paper.
  const double lineSize = styles().body().lineSize;
  // With lines of 20 and a picture 130 high this gives ceil(6.5) * 20 = 140.
  const double height = std::ceil(titleImage()->height() / unit / lineSize) * lineSize;
  const double imageWidth = titleImage()->width() / unit + ROOM_BESIDE_IMAGE;
  titleImage()->setRotation(IMAGE_TILT);

  const auto imageRow = stage::make<HBox>(0, textWidth(), height);
  const auto imageColumn = stage::make<VBox>(0, imageWidth, height);
  imageColumn->addComponent(titleImage());
  imageRow->addComponent(imageColumn);
  // Must be made before the box below the picture, as the flow fills boxes in the order of the
  // makeTextBox calls.
  imageRow->addComponent(makeTextBox(textWidth() - imageWidth, height));
  const auto text = stage::make<VBox>(0, textWidth(), contentHeight());
  text->addComponent(imageRow);
  text->addComponent(makeTextBox(textWidth(), contentHeight() - height));
  createPageOf(text);
}

void EssayExtractBuilder2::createPageOf(common::QMComponent* text) {
  VBox& page = addPage(isRightNext_ ? Side::RIGHT : Side::LEFT);
  // On a right page the margin comes before the text. On a left page the text starts at the
  // padding, and the margin is the part of the content width that textWidth() leaves free on the
  // right.
  const double left = leftPadding() + (isRightNext_ ? marginSize_ : 0);
  for (common::QMComponent* part : {static_cast<common::QMComponent*>(createHeader()), text}) {
    const auto row = stage::make<HBox>(0, pageWidth());
    addRoom(*row, left, 0);
    row->addComponent(part);
    page.addComponent(row);
  }
  addFooter(pageWidth());
  isRightNext_ = !isRightNext_;
}

stage::Ref<VBox> EssayExtractBuilder2::createHeader() const {
  const auto header = stage::make<VBox>(0, textWidth(), headerSize());
  addRoom(*header, textWidth(), ROOM_ABOVE_HEADER);
  for (const auto& line : createTitle(textWidth(), inPageTitleFontSize_)) {
    line->applyStyle(QMAlignment::ALIGN_CENTRE_HORIZONTAL);
    header->addComponent(line);
  }
  header->addComponent(createDate(styles().title(), inPageTitleFontSize_, textWidth()));
  return header;
}

double EssayExtractBuilder2::titleImageScale(double width, double) const {
  // Only the width counts: with a content width of 500, a picture 400 wide is scaled by 0.5 and
  // becomes 200 wide.
  return contentWidth() * IMAGE_PART / width;
}

// The bug stands near the outer edge.
void EssayExtractBuilder2::buildFooter(VBox& footer, int number) {
  const double unit = common::QMStaticVars::scaleAmount();
  const auto bug = stage::make<common::StaticSpriteComponent>();
  bug->setupStaticSpriteComponent(spriteRipper(), PAGE_BUG);
  const auto text = stage::make<common::FteWordComponent>(
      std::to_string(number),
      common::WordStyle{
          .font = styles().body().font, .fontSize = styles().body().fontSize / 1.5, .colour = ink.colour});
  // Places inside the bug are in pixels, hence the offset times unit; the row below takes design
  // units, hence the bug's width divided by it.
  text->setPlace((bug->width() - text->width()) / 2, (bug->height() - text->height()) / 2 + NUMBER_Y * unit);
  const double bugWidth = bug->width() / unit;
  bug->addChild(text);

  const auto row = stage::make<HBox>(0, pageWidth());
  // Pages start on the left and each has a footer, so odd numbers are left pages. At scale 1, on a
  // page 600 wide, a bug 40 wide starts at 60 or at 600 - 60 - 40 = 500.
  addRoom(*row, number % 2 ? BUG_X * scale() : pageWidth() - BUG_X * scale() - bugWidth, 0);
  row->addComponent(bug);
  footer.addComponent(row);
}

}  // namespace comprehension
