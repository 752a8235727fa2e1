#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "spelling/games/sentencejumble/SSentenceJumbleTextComponent.h"

namespace spelling {

// A speech bubble with words in rows. It is shown while it holds any.
class SentenceBubbleComponent : public common::StaticSpriteComponent {
 public:
  using Word = SSentenceJumbleTextComponent;

  void setupSentenceBubbleComponent(common::SpriteRipper* spriteRipper, const char* frameName, int fontSize,
                                    const stage::Point& position);

  const std::vector<stage::Ref<Word>>& words() const { return words_; }
  stage::Ref<Word> addWord(const std::string& text);
  // In place of those that it holds, and smaller when there is no room for so many.
  void showWords(const std::vector<std::string>& texts);
  void clearWords();

 private:
  double rowHeight() const;

  std::vector<stage::Ref<Word>> words_;
  int fontSize_ = 0;
  // Where the next word comes.
  stage::Point next_;
};

}  // namespace spelling
