#pragma once

#include "spelling/games/SpellingShell.h"
#include "spelling/games/wordfinder/WordFinderGrid.h"

namespace spelling {

// Word Finder: the words of a checklist are hidden in a grid of letters. Each is found by a tap on its first
// and on its last letter, in any order.
class SWordFinderView : public SpellingShell {
 public:
  SWordFinderView();

 protected:
  void setupStage() override;
  void startQuestion() override {}

 private:
  using Highlight = stage::Ref<stage::Container>;

  std::size_t longestAskedWord() const;
  void createGrid(int side);

  void onCellPressed(const stage::Event& event);
  void judge(int oneEnd, int otherEnd);
  Highlight highlight(int oneEnd, int otherEnd, std::uint32_t colour);
  void fadeOut(const Highlight& shape);

  // Their texts in the checklist.
  std::vector<stage::Ref<common::FteTextComponent>> wordsToFind_;
  std::optional<WordFinderGrid> grid_;
  stage::Ref<stage::Container> highlights_;
  // The first tap of a selection; none when no selection is open.
  Highlight selection_;
  int selectedPlace_ = 0;
};

}  // namespace spelling
