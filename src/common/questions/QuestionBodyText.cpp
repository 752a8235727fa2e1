#include "common/questions/QuestionBodyText.h"

#include "common/questions/HintedInputText.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/tools/keys/KeyPollTool.h"
#include "common/widgets/TouchArea.h"
#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/text/FteWordComponent.h"
#include "common/widgets/text/LetterLevel.h"
#include "stage/display/Stage.h"
#include "stage/input/KeyboardEvent.h"
#include "stage/input/Keys.h"

namespace common {

namespace {

using Type = InlineTextBuilder::Type;

// In design units.
constexpr int SPACING = 5;
constexpr int ROOM_BELOW = 20;
// Between a field, which shows its hint above itself, and the line before it.
constexpr int ROOM_FOR_HINT = 18;
// Of taps that miss a word.
constexpr double REACH = 15;
// In pixels.
constexpr int ROOM_BESIDE_DROP_DOWN = 10;

bool hasField(const FteLineComponent& line) {
  for (int i = 0; i < line.numComponentsInBox(); ++i)
    if (dynamic_cast<const HintedInputText*>(line.getCompAtIndex(i))) return true;
  return false;
}

}  // namespace

QuestionBodyText::QuestionBodyText(double unscaledWidth) : width_(unscaledWidth), textWidth_(unscaledWidth) {}

void QuestionBodyText::setupInlineTextMinimal(SpriteRipper* spriteRipper) {
  spriteRipper_ = spriteRipper;
  builder_ = std::make_unique<InlineTextBuilder>(textWidth_, spriteRipper);
}

void QuestionBodyText::setupInlineText(const QuestionElements& elements, SpriteRipper* spriteRipper) {
  if (!builder_) setupInlineTextMinimal(spriteRipper);
  elements_ = elements;
  inlineText_ = stage::make<VBox>(SPACING, width_);
  build();
  addComponent(inlineText_);
  addRoom(*this, ROOM_BELOW);
  addEventListener(stage::PointerEvent::CLICK, this, &QuestionBodyText::onClick);
  addEventListener(stage::Event::ADDED_TO_STAGE, this, &QuestionBodyText::onAddedToStage);
}

void QuestionBodyText::updateUserRespsonses(const TaskUserResponses& responses) {
  responses_ = responses;
  build();
}

void QuestionBodyText::show(InlineTextBuilder::State state) {
  builder_->setState(state);
  build();
}

void QuestionBodyText::build() {
  inlineText_->removeAllComponents();
  const auto paragraphs = builder_->buildInlineText(elements_, responses_);
  const bool hasHints = builder_->inlineTextType() == Type::WORD_FORM;
  const bool isAiry = builder_->containsPopups() || hasHints;
  if (hasHints) addRoom(*inlineText_, SPACING);
  for (std::size_t i = 0; i < paragraphs.size(); ++i) {
    if (builder_->inlineTextType() == Type::DROP_DOWN) {
      if (i > 0) addSeparator();
      addDropDownParagraph(paragraphs[i], i);
      continue;
    }
    for (const auto& line : paragraphs[i]) {
      if (hasHints && line != paragraphs[i].front() && hasField(*line)) addRoom(*inlineText_, ROOM_FOR_HINT);
      inlineText_->addComponent(line);
      if (isAiry) addRoom(*inlineText_, SPACING);
    }
  }
  if (enabled()) inlineText_->enableMe();
  const double reach = REACH * scaleAmount();
  graphics().clear();
  TouchArea::widen(*this, {0, 0, width_ * scaleAmount(), inlineText_->height()}, reach, reach);
}

// Some words have one thin letter.
void QuestionBodyText::onClick(stage::PointerEvent& event) {
  if (event.target() != this) return;
  if (auto* word = FteWordComponent::nearest(*this, event.stagePoint(), REACH * scaleAmount()))
    word->dispatchEvent(event);
}

void QuestionBodyText::addDropDownParagraph(const InlineTextBuilder::Lines& lines, std::size_t index) {
  const auto row = stage::make<HBox>(SPACING, width_);
  row->applyStyle(QMAlignment::ALIGN_CENTRE_VERTICAL);
  // Paragraphs below the last drop-down have the whole width.
  const std::vector<QMComponent*>& dropDowns = builder_->dropDownComponents();
  if (index < dropDowns.size()) {
    double widest = 0;
    for (const QMComponent* dropDown : dropDowns)
      if (dropDown) widest = std::max(widest, dropDown->width());
    const auto column = stage::make<HBox>(0, (widest + ROOM_BESIDE_DROP_DOWN) / scaleAmount());
    if (dropDowns[index]) column->addComponent(dropDowns[index]);
    row->addComponent(column);
  }
  const auto text = stage::make<VBox>(0, width_);
  for (const auto& line : lines) text->addComponent(line);
  row->addComponent(text);
  LetterLevel::lower(*text, CompreModuleVO::getInstance().questionFontSize());
  inlineText_->addComponent(row);
}

void QuestionBodyText::addSeparator() {
  addRoom(*inlineText_, SPACING);
  const auto line = stage::make<StaticSpriteComponent>();
  line->setupStaticSpriteComponent(spriteRipper_, InlineTextBuilder::LINE_BREAK_LINE);
  line->setWidth(width_ * scaleAmount());
  inlineText_->addComponent(line);
}

void QuestionBodyText::addRoom(VBox& column, int unscaledHeight) {
  column.addComponent(stage::make<EmptyBox>(0, unscaledHeight));
}

void QuestionBodyText::onAddedToStage() {
  removeEventListener(stage::Event::ADDED_TO_STAGE, this, &QuestionBodyText::onAddedToStage);
  stage()->addEventListener(stage::KeyboardEvent::KEY_DOWN, this, &QuestionBodyText::onKeyDown);
  builder_->setInputTextSlidePositions();
}

void QuestionBodyText::onKeyDown(const stage::Event& event) {
  const auto* key = dynamic_cast<const stage::KeyboardEvent*>(&event);
  // Pages that are out of sight or marked are disabled.
  if (enabled() && key && key->keyCode() == stage::keys::TAB)
    builder_->tabPressed(KeyPollTool::isDown(stage::keys::SHIFT));
}

}  // namespace common
