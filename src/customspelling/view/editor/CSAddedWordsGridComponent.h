#pragma once

#include "customspelling/view/editor/CSAddedWordCellComponent.h"

namespace customspelling {

// The words of the list and those that are to join it, in columns, and the place where the Word Monster takes
// them. It knows when a word comes near the monster; the screen moves the monster and keeps the list itself.
class CSAddedWordsGridComponent : public common::QMComponent {
 public:
  using Cell = CSAddedWordCellComponent;
  using Standing = Cell::Standing;

  static constexpr int NUM_ROWS = 6;

  // Plain events
  static constexpr const char* WORD_MONSTER_OPEN_MOUTH = "CSAddedWordsGridComponent.WordMonsterOpenMouth";
  static constexpr const char* WORD_MONSTER_CLOSE_MOUTH = "CSAddedWordsGridComponent.WordMonsterCloseMouth";
  static constexpr const char* SLIDE_UP_WORD_MONSTER_PANEL =
      "CSAddedWordsGridComponent.SlideUpWordMonsterPanel";
  // A word has left its place under the pointer.
  static constexpr const char* WORD_CARRIED_OFF = "CSAddedWordsGridComponent.WordCarriedOff";
  // CustomEvents with the word, which has left the grid, and with a refused one that was tapped.
  static constexpr const char* WORD_MONSTER_EAT = "CSAddedWordsGridComponent.WordMonsterEat";
  static constexpr const char* REFUSED_WORD_TAPPED = "CSAddedWordsGridComponent.RefusedWordTapped";

  void setupCSAddedWordsGridComponent(common::SpriteRipper* spriteRipper, bool wordsCanBeDragged);
  // On narrow screens the monster stands further left; in stage pixels.
  void reachMonsterAt(double x);

  // A word that is there already doesn't come again, unless it was refused before.
  void addWord(const std::string& word, Standing standing = Standing::IN_LIST);
  void removeWord(const std::string& word);
  // The word that was looked up, as it is spelt at school. False when that is another word of the grid.
  bool takeIntoList(const std::string& word, const std::string& spelling);
  void refuse(const std::string& word);

  // In capitals or not.
  bool isWordInList(const std::string& word) const;
  bool isLookedUp(const std::string& word) const;
  // The first that the school has not been heard about, or none.
  std::string nextToLookUp() const;
  int numOfWords() const { return static_cast<int>(cells_.size()); }
  bool isDragging() const { return draggedCell_; }

  // Above the open keyboard there is room for half of the rows. The words stand side by side then, with the
  // latest in sight.
  void makeRoomForKeyboard(bool keyboardIsOpen);

 private:
  Cell* find(const std::string& word) const;
  void createMonsterHitArea();
  stage::Point homeOf(int index) const;
  void placeCells();
  void onDragStarted(const stage::Event& event);
  void onDragMoved();
  void onDragReleased();
  bool isOnMonster(const Cell& cell) const;

  std::vector<stage::Ref<Cell>> cells_;
  bool wordsCanBeDragged_ = false;
  bool keyboardIsOpen_ = false;
  stage::Ref<common::QMComponent> monsterHitArea_;
  stage::Ref<Cell> draggedCell_;
  bool isCarriedOff_ = false;
  bool isOnMonster_ = false;
};

}  // namespace customspelling
