/*
 * Breaks paragraphs into lines and stacks these in a row of text boxes, going on to the next box
 * when one is full and asking for a new page after the last. Each element goes to a line filler,
 * which calls makeLine when it needs a line; makeLine finds the room and applies style, inset and
 * alignment. endParagraph closes the current line and starts a new filler, so it has to run before
 * the style changes. boxIndex_ only moves forward, and boxes already passed get no more text.
 */
#include "comprehension/extract/ExtractFlow.h"

#include "common/records/QMStaticVars.h"
#include "common/tools/elements/BlockElement.h"
#include "common/tools/elements/ElementParser.h"
#include "common/tools/elements/HyperLinkWordElement.h"
#include "common/tools/elements/LineBreakElement.h"
#include "common/tools/elements/SpacerElement.h"
#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/boxes/QMAlignment.h"

namespace comprehension {

using common::QMAlignment;

namespace {

// What sizes may differ by when they are summed up another way, in pixels.
constexpr double ROUNDING = 0.01;

bool isParagraph(const stage::Value& element) {
  const std::string& layout = element.get("layout").text();
  return layout == "TextBlock" || layout == "Block";
}

}  // namespace

const char* alignmentOf(std::string_view align) {
  if (align == "AlignCentre") return QMAlignment::ALIGN_CENTRE_HORIZONTAL;
  if (align == "AlignRight") return QMAlignment::ALIGN_RIGHT;
  if (align == "AlignJustify") return QMAlignment::JUSTIFY_LEFT;
  return QMAlignment::ALIGN_LEFT;
}

ExtractFlow::ExtractFlow(const ExtractStyles& styles, const ExtractInk& ink, const Boxes& boxes,
                         std::function<void()> addPage)
    : styles_(styles), ink_(ink), boxes_(boxes), addPage_(std::move(addPage)) {
  setStyle(styles_.body(), {});
  beginLines();
}

void ExtractFlow::setStyle(const ExtractStyle& style, const std::string& align) {
  style_ = style;
  // A paragraph without an alignment of its own takes that of its style.
  alignment_ = alignmentOf(align.empty() || align == "AlignDefault" ? style.align : align);
}

void ExtractFlow::add(const stage::Value& paragraphs, std::string_view style) {
  for (const stage::Value& each : paragraphs.items()) {
    if (isParagraph(each))
      addParagraph(each.get("data"), style);
    else if (const auto element = common::ElementParser::element(each))
      addElement(*element);
  }
  endParagraph();
}

void ExtractFlow::addParagraph(const stage::Value& data, std::string_view style) {
  // Has to come before setStyle, as it looks at the alignment of the paragraph that ends here.
  endParagraph();
  setStyle(styles_.find(style.empty() ? data.get("style").text() : style), data.get("align").text());
  // The first paragraph of the flow is not indented, nor are references. A subheading that runs in
  // the flow counts as that first paragraph, so the body after it starts with an indent.
  indentsNextLine_ = !std::exchange(isFirstParagraph_, false) && !inReferences_;
  for (const auto& element : common::ElementParser::elements(data.get("items"))) addElement(*element);
}

void ExtractFlow::addElement(const common::IQuestionElement& element) {
  if (const auto* word = dynamic_cast<const common::WordElement*>(&element)) {
    const auto* link = dynamic_cast<const common::HyperLinkWordElement*>(word);
    const bool leans = word->italic() || style_.italic;
    lines_->addWord(word->text(),
                    {.font = style_.font,
                     .fontSize = style_.fontSize,
                     .colour = link ? link->colour() : ink_.colour,
                     .bold = word->bold() || style_.bold,
                     .italic = leans,
                     .soundKey = word->audio(),
                     .underline = leans && ink_.underlinesItalics},
                    {.hyperlink = link ? link->hyperlink() : std::string()});
  } else if (const auto* block = dynamic_cast<const common::BlockElement*>(&element)) {
    for (const auto& item : block->items()) addElement(*item);
  } else if (dynamic_cast<const common::LineBreakElement*>(&element)) {
    // Keeps the line before the break from being stretched when the text is justified.
    endParagraph();
    lines_->newLine();
  } else if (dynamic_cast<const common::SpacerElement*>(&element)) {
    addRoom(paragraphSpacing);
  }
}

void ExtractFlow::addRoom(double height) {
  endParagraph();
  // None at the top of a box.
  if (box().numComponentsInBox() > 0 && fits(height * common::QMStaticVars::scaleAmount()))
    box().addComponent(stage::make<common::EmptyBox>(0, static_cast<int>(height)));
}

void ExtractFlow::addReferences(const stage::Value& content) {
  endParagraph();
  // Skips whatever is left of the body's boxes, so the references start in the box made last.
  boxIndex_ = boxes_.size() - 1;
  setStyle(styles_.body(), {});
  addElement(common::WordElement("References:"));
  lines_->newLine();
  inReferences_ = true;
  add(content);
}

void ExtractFlow::beginLines() {
  lines_.emplace([this] { return line_ = makeLine(); });
}

stage::Ref<common::FteLineComponent> ExtractFlow::makeLine() {
  const double scale = common::QMStaticVars::scaleAmount();
  // A heading asks for two lines, so that it doesn't stand alone at the foot of a box: with lines
  // of 20 and a scale of 2 it needs 80 pixels. This may move on to another box, so the width is
  // read only afterwards.
  findRoom(style_.lineSize * (style_.isHeading ? 2 : 1) * scale);
  const double width = box().unscaledMaxWidth();
  const bool indents = std::exchange(indentsNextLine_, false);
  // Padding insets each line of the style and wins over the indent, which applies to the first
  // line only.
  const int inset = static_cast<int>(style_.padding != 0 ? style_.padding : indents ? style_.indent : 0);
  const auto line = stage::make<common::FteLineComponent>(style_.wordSpacing, width - inset, style_.lineSize);
  line->applyStyle(alignment_);
  if (inset == 0) {
    box().addComponent(line);
    return line;
  }
  const auto row = stage::make<common::HBox>(0, width, style_.lineSize);
  row->addComponent(stage::make<common::EmptyBox>(inset, 0));
  row->addComponent(line);
  box().addComponent(row);
  return line;
}

void ExtractFlow::endParagraph() {
  // The last line of a justified paragraph is set left, or its few words would be spread over the
  // full width. With line_ cleared, a second call in a row changes no line.
  if (line_ && alignment_ == QMAlignment::JUSTIFY_LEFT) line_->applyStyle(QMAlignment::ALIGN_LEFT);
  line_ = nullptr;
  beginLines();
}

bool ExtractFlow::fits(double height) const {
  // Both heights are in pixels. A sum of 100.004 still fits a box of 100.
  return box().contentHeight() + height <= box().scaledMaxHeight() + ROUNDING;
}

void ExtractFlow::findRoom(double height) {
  while (!fits(height)) {
    const bool isLast = boxIndex_ + 1 == boxes_.size();
    // What is too high for an empty page stands there all the same.
    if (isLast && box().numComponentsInBox() == 0) return;
    // The callback must add at least one text box, or the index would run past the end. An earlier
    // box that is too low for the line is passed over even when it is empty.
    if (isLast) addPage_();
    ++boxIndex_;
  }
}

}  // namespace comprehension
