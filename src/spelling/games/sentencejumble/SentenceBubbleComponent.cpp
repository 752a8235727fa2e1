#include "spelling/games/sentencejumble/SentenceBubbleComponent.h"

namespace spelling {

namespace {

constexpr stage::Point MARGIN = {30, 20};
// Of the font size
constexpr double WORD_WIDTH_SPACING = 0.5;
constexpr double WORD_HEIGHT_SPACING = 1.2;

}  // namespace

void SentenceBubbleComponent::setupSentenceBubbleComponent(common::SpriteRipper* spriteRipper,
                                                           const char* frameName, int fontSize,
                                                           const stage::Point& position) {
  setupStaticSpriteComponent(spriteRipper, frameName, position);
  fontSize_ = fontSize;
  clearWords();
}

stage::Ref<SSentenceJumbleTextComponent> SentenceBubbleComponent::addWord(const std::string& text) {
  const auto word = stage::make<Word>();
  word->setupSentenceJumbleTextComponent(text, fontSize_);
  const double left = MARGIN.x * scaleAmount();
  if (next_.x > left && next_.x + word->width() > skinWidth() - left) next_ = {left, next_.y + rowHeight()};
  word->setPosition(next_);
  next_.x += word->width() + WORD_WIDTH_SPACING * fontSize_ * scaleAmount();
  words_.push_back(word);
  addComponent(word);
  setVisible(true);
  return word;
}

double SentenceBubbleComponent::rowHeight() const { return WORD_HEIGHT_SPACING * fontSize_ * scaleAmount(); }

void SentenceBubbleComponent::showWords(const std::vector<std::string>& texts) {
  const int wanted = fontSize_;
  do {
    clearWords();
    for (const std::string& text : texts) addWord(text);
    --fontSize_;
  } while (next_.y + rowHeight() > skinHeight() - MARGIN.y * scaleAmount());
  fontSize_ = wanted;
}

void SentenceBubbleComponent::clearWords() {
  for (const auto& word : std::exchange(words_, {})) clearSingleComponent(word, true);
  next_ = {MARGIN.x * scaleAmount(), MARGIN.y * scaleAmount()};
  setVisible(false);
}

}  // namespace spelling
