#pragma once

#include "spelling/games/SpellingShell.h"
#include "spelling/games/wordfinder/WordFinderGrid.h"
#include "stage/input/PointerEvent.h"

namespace spelling {

// Word Finder: the words of a checklist are hidden in a grid of letters. Each is found by a tap on its first
// and on its last letter, in any order, or by pulling the finger from one to the other.
class SWordFinderView : public SpellingShell {
 public:
  SWordFinderView();

 protected:
  void setupStage() override;
  void startQuestion() override {}

 private:
  using Highlight = stage::Ref<stage::Container>;
  using Words = std::vector<stage::Ref<common::FteTextComponent>>;

  std::size_t longestAskedWord() const;
  void createGrid(int side);

  void onCellPressed(const stage::Event& event);
  void selectUpTo(int place);
  void onPulled(const stage::PointerEvent& event);
  void onReleased();
  bool isPulledAcross(int from, int to) const;
  // None when it is no word, or found already.
  Words::const_iterator wordToFind(const std::string& letters) const;
  std::pair<int, int> meantEnds(int onePlace, int otherPlace) const;
  void judge(int lastPlace);
  Highlight highlight(int oneEnd, int otherEnd, std::uint32_t colour);
  void fadeOut(const Highlight& shape);

  // Their texts in the checklist.
  Words wordsToFind_;
  std::optional<WordFinderGrid> grid_;
  stage::Ref<stage::Container> highlights_;
  // The first tap of a selection; none when no selection is open.
  Highlight selection_;
  int selectedPlace_ = 0;
  // Another place only while the finger is being pulled.
  int selectionEnd_ = 0;
  // What was pressed while a selection was open: the second tap, unless the finger is pulled on from there.
  std::optional<int> secondPlace_;
};

}  // namespace spelling
