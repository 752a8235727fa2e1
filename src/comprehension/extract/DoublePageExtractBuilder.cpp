/*
 * Lays out looks whose pages carry a header, one text box and a footer, and gives three of them a
 * first page of their own. A page is built between beginPage and endPage: the first adds it and
 * makes it the page() that the calls in between fill, the second closes it with a footer.
 * isRightNext_ ties the steps together, as it picks the side of the next page. The base class asks
 * for the title page first, for further pages as the text runs on, and fills the footers last.
 */
#include "comprehension/extract/DoublePageExtractBuilder.h"

#include "common/widgets/boxes/QMAlignment.h"

namespace comprehension {

using common::QMAlignment;
using common::VBox;

namespace {

constexpr double ROOM_BELOW_IMAGE = 30;
constexpr double ROOM_ABOVE_REPORT_NUMBER = 20;

void centre(VBox& box) {
  box.applyStyle(QMAlignment::ALIGN_CENTRE_HORIZONTAL);
  box.applyStyle(QMAlignment::ALIGN_CENTRE_VERTICAL);
}

}  // namespace

void DoublePageExtractBuilder::additionalParams(const stage::Value& look) {
  inPageTitleFontSize_ = look.get("inPageTitleFontSize").toInteger() * scale();
}

void DoublePageExtractBuilder::createPageBelow(const Lines& header) {
  beginPage(header);
  page().addComponent(makeTextBox(contentWidth(), contentHeight()));
  endPage();
}

void DoublePageExtractBuilder::beginPage(const Lines& header) {
  const auto box = stage::make<VBox>(0, contentWidth(), headerSize());
  // Nothing when the look sets no in-page size; createTitle then falls back on the style's own
  // size.
  addRoom(*box, contentWidth(), inPageTitleFontSize_);
  for (const auto& line : header) {
    line->applyStyle(QMAlignment::ALIGN_CENTRE_HORIZONTAL);
    box->addComponent(line);
  }
  addPage(isRightNext_ ? Side::RIGHT : Side::LEFT).addComponent(box);
  isRightNext_ = !isRightNext_;
}

void DoublePageExtractBuilder::endPage() {
  addFooter(contentWidth());
  page().applyStyle(QMAlignment::ALIGN_CENTRE_HORIZONTAL);
}

void DoublePageExtractBuilder::createImagePage() {
  // Without a picture isRightNext_ stays false, so the first page with a header lies on the left.
  // The picture's page gets no footer and so takes no number.
  if (!titleImage()) return;
  centre(addPage(Side::LEFT));
  page().addComponent(titleImage());
  isRightNext_ = true;
}

void BookExtractBuilder2::createTitlePage() {
  // Added without beginPage, so it has no header or footer and leaves isRightNext_ alone: the page
  // after it lies on the left.
  VBox& titlePage = addPage(Side::RIGHT);
  centre(titlePage);
  for (const auto& line : createTitle(contentWidth())) {
    line->applyStyle(alignmentOf(styles().title().align));
    titlePage.addComponent(line);
  }
  createImagePage();
  createPage();
}

void BookExtractBuilder2::createReferencePage() {
  const double size = inPageTitleFontSize() > 0 ? inPageTitleFontSize() : styles().title().fontSize;
  const auto heading = stage::make<common::FteLineComponent>(0, contentWidth(), size);
  heading->addWordToLine("Reference", {.font = styles().title().font, .fontSize = size}, true);
  createPageBelow({heading});
}

void BookExtractBuilder2::buildFooter(VBox& footer, int number) {
  centre(footer);
  footer.addComponent(
      makeNumber(std::to_string(number), contentWidth(), QMAlignment::ALIGN_CENTRE_HORIZONTAL));
}

void DualExtractBuilder2::additionalParams(const stage::Value& look) {
  DoublePageExtractBuilder::additionalParams(look);
  ink.underlinesItalics = look.get("renderItalicsAsUnderline").toFlag();
}

void DualExtractBuilder2::createTitlePage() {
  createImagePage();
  beginPage(createRunningTitle());
  const auto text = makeTextBox(contentWidth(), contentHeight());
  // The title stands in the text box itself, so the flow measures its height too and starts the
  // text below it.
  for (const auto& line : createTitle(contentWidth())) {
    line->applyStyle(alignmentOf(styles().title().align));
    text->addComponent(line);
  }
  addRoom(*text, contentWidth(), styles().title().lineSize);
  page().addComponent(text);
  endPage();
}

void DualExtractBuilder2::buildFooter(VBox& footer, int number) {
  footer.addComponent(
      makeNumber("-" + std::to_string(number) + "-", contentWidth(), QMAlignment::ALIGN_CENTRE_HORIZONTAL));
}

void ReportExtractBuilder2::createTitlePage() {
  beginPage(createRunningTitle());
  const auto text = makeTextBox(contentWidth(), contentHeight());
  text->applyStyle(QMAlignment::ALIGN_CENTRE_HORIZONTAL);
  if (titleImage()) {
    text->addComponent(titleImage());
    addRoom(*text, contentWidth(), ROOM_BELOW_IMAGE);
  }
  for (const auto& line : createTitle(contentWidth())) text->addComponent(line);
  addRoom(*text, contentWidth(), styles().title().lineSize);
  page().addComponent(text);
  endPage();
}

double ReportExtractBuilder2::titleImageScale(double width, double height) const {
  const double fullWidth = contentWidth() / width;
  // Keeps a tall picture in the upper half of the page. With a page 800 high and 700 of content,
  // 300 is left, so a picture 400 high is scaled by 0.75 at most. A wide one is bound by the width
  // alone.
  const double halfPage = (contentHeight() - pageHeight() / 2) / height;
  return width > height ? fullWidth : std::min(fullWidth, halfPage);
}

void ReportExtractBuilder2::buildFooter(VBox& footer, int number) {
  addRoom(footer, 0, ROOM_ABOVE_REPORT_NUMBER * scale());
  footer.addComponent(
      makeNumber(std::to_string(number), contentWidth(), QMAlignment::ALIGN_CENTRE_HORIZONTAL));
}

}  // namespace comprehension
