/*
 * Turns the record of one text into finished pages. The look is read first, then the picture is
 * prepared, and the subclass makes the first page with its text boxes. An ExtractFlow pours the
 * text into those boxes and calls back for another page when they are full. Footers are only
 * reserved while pages are made and get their content at the end, before each page is flattened
 * for display. Pages, text boxes and footers are kept in lists that grow during the build, which
 * is why a builder serves for one text.
 */
#include "comprehension/extract/ExtractBuilderV2.h"

#include "common/records/DownloadedAssetsVO.h"
#include "common/records/QMStaticVars.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/tools/DateTool.h"
#include "common/tools/QMLogger.h"
#include "common/tools/elements/ElementParser.h"
#include "common/tools/elements/WordElement.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/text/FteWordComponent.h"
#include "stage/library/Library.h"
#include "stage/values/Text.h"

namespace comprehension {

using common::QMAlignment;
using common::VBox;

ExtractBuilderV2::ExtractBuilderV2(const ExtractPaper& paper, common::SpriteRipper* spriteRipper)
    : paper_(paper),
      spriteRipper_(spriteRipper),
      scale_(common::CompreModuleVO::getInstance().compreArtworkRescale()) {
  // The class name is also the name under which the sprite is kept; addPage asks for the
  // background by it.
  for (const char* side : {paper.left, paper.right})
    spriteRipper->ripSprite(stage::Library::instance().find(side), side, scale_, scale_, false);
  // Scaled once, on the builder's own copy, so pageWidth() and what derives from it need no
  // further factor.
  paper_.width *= scale_;
  paper_.height *= scale_;
}

ExtractBuilderV2::Pages ExtractBuilderV2::buildExtract(const stage::Value& extract) {
  extract_ = extract;
  readLook(extract.get("style"));
  // Comes after readLook, as the scale of the picture depends on the paddings, and before the
  // title page, which may place it.
  if (const std::string& image = extract.get("image").text(); !image.empty()) createTitleImage(image);
  createTitlePage();

  // The title page must have made at least one text box by now, since the flow starts in the
  // first.
  ExtractFlow flow(*styles_, ink, textBoxes_, [this] { createPage(); });
  flow.paragraphSpacing = paragraphSpacing_;
  if (subheadingIsText() && extract_.get("subheading").size() > 0) {
    flow.add(extract_.get("subheading"), "heading");
    flow.addRoom(styles_->heading().lineSize);
  }
  flow.add(extract_.get("body"));
  if (const stage::Value& references = extract_.get("references"); references.size() > 0) {
    // The page comes first because addReferences goes straight to the last text box. Only the
    // first entry of the references is used.
    createReferencePage();
    flow.addReferences(references.items().front().get("content"));
  }
  // Five pages become six. The extra page has to be made before the loop below, or its footer
  // would stay empty.
  if (comesInPairs() && pages_.size() % 2 != 0) createPage();
  // Numbers count footers, not pages: a page made without addFooter gets no number and does not
  // shift the others.
  for (std::size_t i = 0; i < footers_.size(); ++i) buildFooter(*footers_[i], static_cast<int>(i) + 1);

  Pages flat;
  for (const auto& page : pages_) flat.push_back(flatten(*page));
  return flat;
}

void ExtractBuilderV2::readLook(const stage::Value& look) {
  styles_.emplace(look, scale_);
  const auto padding = stage::text::split(look.get("padding").toText(), ",");
  if (padding.size() == 4) {
    // The order in the record is header, footer, left, right. At scale 1.5, "40,30,20,20" gives
    // 60, 45, 30 and 30. With another count of parts all four stay 0 and the build goes on.
    double* const sizes[] = {&headerSize_, &footerSize_, &leftPadding_, &rightPadding_};
    for (int i = 0; i < 4; ++i) *sizes[i] = stage::Value(padding[i]).toNumber() * scale_;
  } else {
    common::QMLogger::error(
        common::QMError("Extract style padding field contains invalid data or is missing paramaters."));
  }
  paragraphSpacing_ = look.get("paragraphSpacing").toInteger() * scale_;
  // Last, so that a subclass can rely on the scale, styles and paddings.
  additionalParams(look);
}

void ExtractBuilderV2::createTitleImage(const std::string& name) {
  const auto clip = common::DownloadedAssetsVO::getInstance().retrieveSwf(name);
  // A missing clip leaves titleImage() null, which the looks must allow for. The size check keeps
  // titleImageScale from dividing by zero or by next to nothing.
  if (!clip || clip->localBounds().width < 1 || clip->localBounds().height < 1)
    return common::QMLogger::warning("The text has no picture " + name);
  const stage::Rectangle& size = clip->localBounds();
  const double scale = titleImageScale(size.width, size.height);
  spriteRipper_->ripInitMovieClip(clip, name, scale, scale);
  titleImage_ = stage::make<common::StaticSpriteComponent>();
  titleImage_->setupStaticSpriteComponent(spriteRipper_, name + "1");
}

double ExtractBuilderV2::titleImageScale(double width, double height) const {
  // The largest scale at which the whole picture fits: 300 by 200 in a content area of 600 by 800
  // gives min(2, 4) = 2.
  return std::min(contentWidth() / width, contentHeight() / height);
}

VBox& ExtractBuilderV2::addPage(Side side) {
  const auto page = stage::make<VBox>(0, pageWidth(), pageHeight());
  page->createBackground(side == Side::LEFT ? paper_.left : paper_.right, spriteRipper_);
  pages_.push_back(page);
  return *page;
}

stage::Ref<VBox> ExtractBuilderV2::makeTextBox(double width, double height) {
  const auto box = stage::make<VBox>(0, width, height);
  // The order of calls is the order in which the text runs. The caller still has to put the box on
  // a page.
  textBoxes_.push_back(box);
  return box;
}

void ExtractBuilderV2::addFooter(double width) {
  // Header, content and footer heights add up to the page height, so a footer added after the text
  // ends at the lower edge.
  const auto footer = stage::make<VBox>(0, width, footerSize_);
  footers_.push_back(footer);
  page().addComponent(footer);
}

ExtractBuilderV2::Lines ExtractBuilderV2::createTitle(double width, double size) const {
  ExtractStyle style = styles_->title();
  // Changes a copy, and the line height with the font size. A size of 0 keeps both as the style
  // has them.
  if (size > 0) style.fontSize = style.lineSize = size;
  return createLines(extract_.get("title"), style, width);
}

ExtractBuilderV2::Lines ExtractBuilderV2::createLines(const stage::Value& paragraphs,
                                                      const ExtractStyle& style, double width,
                                                      bool allBold) const {
  Lines lines;
  // The filler calls this for each new line. It is not restarted between paragraphs, so their
  // words run on in the same line; elements other than words are passed over.
  common::LineFiller filler([&] {
    lines.push_back(stage::make<common::FteLineComponent>(style.wordSpacing, width, style.lineSize));
    return lines.back();
  });
  for (const stage::Value& paragraph : paragraphs.items())
    for (const auto& element : common::ElementParser::elements(paragraph.get("data").get("items")))
      if (const auto* word = dynamic_cast<const common::WordElement*>(element.get()))
        filler.addWord(word->text(), {.font = style.font,
                                      .fontSize = style.fontSize,
                                      .colour = ink.colour,
                                      .bold = allBold || word->bold(),
                                      .italic = word->italic(),
                                      .soundKey = word->audio()});
  return lines;
}

stage::Ref<common::HBox> ExtractBuilderV2::createDate(const ExtractStyle& style, double size,
                                                      double width) const {
  const auto row = stage::make<common::HBox>(0, width, size);
  row->applyStyle(QMAlignment::ALIGN_RIGHT);
  const std::string& date = extract_.get("date").text();
  row->addComponent(stage::make<common::FteWordComponent>(
      date.empty() ? common::DateTool::getDate() : date,
      common::WordStyle{.font = style.font, .fontSize = size, .colour = ink.colour}));
  return row;
}

void ExtractBuilderV2::addRoom(common::Box& box, double width, double height) {
  // The casts drop fractions: 12.8 becomes 12.
  box.addComponent(stage::make<common::EmptyBox>(static_cast<int>(width), static_cast<int>(height)));
}

stage::Ref<common::QMComponent> ExtractBuilderV2::makeNumber(const std::string& text, double width,
                                                             const char* alignment) const {
  const auto row = stage::make<common::HBox>(0, width);
  row->applyStyle(alignment);
  row->addComponent(stage::make<common::FteWordComponent>(
      text, common::WordStyle{.font = styles_->body().font, .fontSize = styles_->body().fontSize}));
  return row;
}

// A text has hundreds of words; a page without boxes in boxes is quicker to show.
stage::Ref<common::QMComponent> ExtractBuilderV2::flatten(VBox& page) const {
  std::vector<stage::Ref<common::QMComponent>> parts;
  page.flatten(parts);
  const auto flat = stage::make<common::QMComponent>();
  for (const auto& part : parts)
    if (!dynamic_cast<common::EmptyBox*>(part.get())) flat->addChild(part);
  return flat;
}

}  // namespace comprehension
