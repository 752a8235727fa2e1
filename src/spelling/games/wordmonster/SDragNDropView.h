#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "spelling/games/SpellingShell.h"
#include "spelling/games/wordmonster/DragableTextSpriteComponent.h"
#include "spelling/games/wordmonster/WordMonsterSpriteComponent.h"

namespace spelling {

// Alphabetical Word Monster: words are dragged into its mouth in alphabetical order. In the end it burps them
// back in that order, for the student to read.
class SDragNDropView : public SpellingShell {
 public:
  SDragNDropView();

 protected:
  void setupStage() override;
  void startQuestion() override {}
  void nextQuestion() override;
  // A popup has ended the dragging.
  void applyPhase() override { setOverMonster(false); }

 private:
  using Tile = DragableTextSpriteComponent;

  void createTiles();
  static stage::Point placeInColumn(int row);

  void onDragStarted(const stage::Event& event);
  void onDragMoved(const stage::Event& event);
  void onDragReleased(const stage::Event& event);
  void setOverMonster(bool isOver);
  void judge(Tile& tile);

  void showOrder();
  void createContinueButton();
  void onContinue();

  stage::Ref<WordMonsterSpriteComponent> wordMonster_;
  std::vector<stage::Ref<Tile>> tiles_;
  bool isOverMonster_ = false;
};

}  // namespace spelling
