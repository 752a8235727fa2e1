#pragma once

#include "spelling/games/HelperCharacterBitmapComponent.h"
#include "spelling/games/SpellingShell.h"
#include "spelling/games/sentencejumble/SentenceBubbleComponent.h"

namespace spelling {

// Sentence Jumble: the words of the heard sentence are found among others, from the first to the last. Then
// the sentence is read back.
class SSentenceJumbleView : public SpellingShell {
 public:
  SSentenceJumbleView();

  // The next one to find.
  void hearWord() override;

 protected:
  void setupStage() override;
  void startQuestion() override;
  const std::string& askedFor() const override { return curQuestion.sentence; }

 private:
  struct Word {
    // With what stands around it in the sentence.
    std::string written;
    std::string shown;
  };
  static std::vector<Word> wordsOf(const std::string& sentence);

  stage::Ref<SentenceBubbleComponent> createBubble(const char* frameName, double x, double y);
  int fontSize() const;

  // As many as the sentence has, when the other sentences hold them.
  std::vector<std::string> chooseOtherWords() const;
  // The words of the sentence keep their order.
  std::vector<std::string> mixedWords() const;

  void onWordSelected(const stage::Event& event);
  void onSentenceComplete();
  void readBack(std::size_t from);

  stage::Ref<HelperCharacterBitmapComponent> bodan_;
  stage::Ref<SentenceBubbleComponent> allWords_;
  stage::Ref<SentenceBubbleComponent> foundWords_;
  std::vector<Word> sentence_;
  std::string tappedWords_;
};

}  // namespace spelling
