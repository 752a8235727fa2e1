/*
 * Sets the words of a preface into justified lines, puts a heading above them and gives the block
 * to the popup's frame. The block is filled first, because the frame is sized by it. Without words
 * nothing is built, so the caller has to heed the result before showing the popup.
 */
#include "comprehension/popups/PrefacePopup.h"

#include "common/records/questions/CompreModuleVO.h"
#include "common/tools/elements/ElementParser.h"
#include "common/tools/elements/WordElement.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/FteWordComponent.h"
#include "common/widgets/text/LineFiller.h"

namespace comprehension {

using common::QMAlignment;

namespace {

constexpr double WIDTH = 800;
constexpr int HEADING_SIZE = 28;
constexpr int TEXT_SIZE = 24;

}  // namespace

bool PrefacePopup::setupPrefacePopup(const stage::Value& preface, common::SpriteRipper* spriteRipper) {
  const common::QuestionElements words = common::ElementParser::firstText(preface);
  if (words.empty()) return false;
  const double width = WIDTH * common::CompreModuleVO::getInstance().compreArtworkRescale();
  const auto block = stage::make<common::VBox>(0, width);
  // The first function supplies a new line that already stands in the block, and the second
  // justifies a line handed to it.
  common::LineFiller filler(
      [&] {
        const auto line = stage::make<common::FteLineComponent>(0, width);
        block->addComponent(line);
        return line;
      },
      [](common::FteLineComponent& line) { line.applyStyle(QMAlignment::JUSTIFY_LEFT); });
  // Elements that are not words fail the cast and are skipped.
  for (const auto& element : words)
    if (const auto* word = dynamic_cast<const common::WordElement*>(element.get()))
      filler.addWord(word->text(), {.font = common::FontConsts::CFF_MINION_PRO,
                                    .fontSize = TEXT_SIZE,
                                    .bold = word->bold(),
                                    .italic = word->italic(),
                                    .soundKey = word->audio()});

  const auto heading = stage::make<common::FteWordComponent>(
      "PREFACE",
      common::WordStyle{.font = common::FontConsts::CFF_MINION_PRO, .fontSize = HEADING_SIZE, .bold = true});
  // Centred over the block, and above its top edge by way of a negative y. A heading 120 wide and
  // 30 high over a block 800 wide stands at x 340 and y -35, which leaves a gap of 5.
  heading->setPlace((block->width() - heading->width()) / 2, -heading->height() - 5);
  block->addChild(heading);
  setupComprehensionPopup(block, spriteRipper, false);
  return true;
}

}  // namespace comprehension
