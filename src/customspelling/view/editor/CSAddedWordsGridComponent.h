#pragma once

#include "customspelling/view/editor/CSAddedWordCellComponent.h"

namespace customspelling {

// The words of the list, six below each other, and the place where the Word Monster takes them. It knows when
// a word comes near the monster; the screen moves the monster and keeps the list itself.
class CSAddedWordsGridComponent : public common::QMComponent {
 public:
  static constexpr int NUM_ROWS = 6;

  // Plain events
  static constexpr const char* WORD_MONSTER_OPEN_MOUTH = "CSAddedWordsGridComponent.WordMonsterOpenMouth";
  static constexpr const char* WORD_MONSTER_CLOSE_MOUTH = "CSAddedWordsGridComponent.WordMonsterCloseMouth";
  static constexpr const char* SLIDE_UP_WORD_MONSTER_PANEL =
      "CSAddedWordsGridComponent.SlideUpWordMonsterPanel";
  // A CustomEvent with the word, which has left the grid.
  static constexpr const char* WORD_MONSTER_EAT = "CSAddedWordsGridComponent.WordMonsterEat";

  void setupCSAddedWordsGridComponent(common::SpriteRipper* spriteRipper, bool wordsCanBeDragged);
  // On narrow screens the monster stands further left; in stage pixels.
  void reachMonsterAt(double x);

  // A word that is there already doesn't come again.
  void addWord(const std::string& word);
  void removeWord(const std::string& word);
  // In capitals or not.
  bool isWordInList(const std::string& word) const { return find(word) != nullptr; }
  int numOfWords() const { return static_cast<int>(cells_.size()); }

 private:
  using Cell = CSAddedWordCellComponent;

  Cell* find(const std::string& word) const;
  void createMonsterHitArea();
  void placeCells();
  void onDragStarted(const stage::Event& event);
  void onDragMoved();
  void onDragReleased();
  bool isOnMonster(const Cell& cell) const;

  std::vector<stage::Ref<Cell>> cells_;
  bool wordsCanBeDragged_ = false;
  stage::Ref<common::QMComponent> monsterHitArea_;
  stage::Ref<Cell> draggedCell_;
  bool isOnMonster_ = false;
};

}  // namespace customspelling
