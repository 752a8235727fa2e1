#include "customspelling/view/editor/CSAddedWordsGridComponent.h"

#include <algorithm>

#include "common/tools/QMLogger.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "stage/input/PointerEvent.h"
#include "stage/values/Text.h"

namespace customspelling {

namespace {

constexpr const char* MONSTER_HIT_AREA = "CSAddedWordsGridComponent.MonsterHitArea";

// In design units.
constexpr double COLUMN_WIDTH = 246;
constexpr double ROW_HEIGHT = 60;
constexpr stage::Point MONSTER = {870, 376};

}  // namespace

void CSAddedWordsGridComponent::setupCSAddedWordsGridComponent(common::SpriteRipper* spriteRipper,
                                                               bool wordsCanBeDragged) {
  isAnimated = true;
  wordsCanBeDragged_ = wordsCanBeDragged;
  drawFrom(spriteRipper);
  spriteRipper->ripButton(art("CSAddedWordBtn"), Cell::BUTTON);
  if (wordsCanBeDragged) createMonsterHitArea();
  addEventListener(Cell::DRAG_STARTED, this, &CSAddedWordsGridComponent::onDragStarted);
  addEventListener(Cell::DRAG_MOVED, this, &CSAddedWordsGridComponent::onDragMoved);
  addEventListener(Cell::DRAG_RELEASED, this, &CSAddedWordsGridComponent::onDragReleased);
}

void CSAddedWordsGridComponent::createMonsterHitArea() {
  monsterHitArea_ = createStaticSprite(MONSTER_HIT_AREA, art("CSMonsterHitArea"), MONSTER.x, MONSTER.y);
  monsterHitArea_->setOpacity(0);
  monsterHitArea_->setTakesInput(true);
  monsterHitArea_->addEventListener(stage::PointerEvent::ENTER, this, [this] {
    if (!draggedCell_) sendEvent(SLIDE_UP_WORD_MONSTER_PANEL);
  });
}

void CSAddedWordsGridComponent::reachMonsterAt(double x) {
  monsterHitArea_->setX(std::min(monsterHitArea_->x(), x - this->x()));
}

// ---- The words

CSAddedWordCellComponent* CSAddedWordsGridComponent::find(const std::string& word) const {
  const std::string wanted = stage::text::lowerCase(word);
  const auto found = std::find_if(cells_.begin(), cells_.end(), [&](const auto& cell) {
    return stage::text::lowerCase(cell->word()) == wanted;
  });
  return found == cells_.end() ? nullptr : found->get();
}

void CSAddedWordsGridComponent::addWord(const std::string& word) {
  if (isWordInList(word))
    return common::QMLogger::warning("The word, '" + word + "', has already been added to this list!");
  const auto cell = stage::make<Cell>();
  cell->setupCSAddedWordCellComponent(pictures(), word, wordsCanBeDragged_);
  addComponent(cell);
  cells_.push_back(cell);
  placeCells();
  enableMe();
}

void CSAddedWordsGridComponent::removeWord(const std::string& word) {
  Cell* cell = find(word);
  if (!cell)
    return common::QMLogger::warning("The word, '" + word +
                                     "', can't be removed because it was not in this list!");
  clearSingleComponent(cell, true);
  cells_.erase(std::find(cells_.begin(), cells_.end(), cell));
  placeCells();
}

void CSAddedWordsGridComponent::placeCells() {
  for (int i = 0; i < numOfWords(); ++i)
    cells_[i]->updateHomePos(placeOnGround(i / NUM_ROWS * COLUMN_WIDTH, i % NUM_ROWS * ROW_HEIGHT));
}

// ---- To the monster

void CSAddedWordsGridComponent::onDragStarted(const stage::Event& event) {
  draggedCell_ = dynamic_cast<Cell*>(event.target());
  raiseToTop(draggedCell_);
}

void CSAddedWordsGridComponent::onDragMoved() {
  if (!draggedCell_ || isOnMonster(*draggedCell_) == isOnMonster_) return;
  isOnMonster_ = !isOnMonster_;
  sendEvent(isOnMonster_ ? WORD_MONSTER_OPEN_MOUTH : WORD_MONSTER_CLOSE_MOUTH);
}

void CSAddedWordsGridComponent::onDragReleased() {
  const stage::Ref<Cell> dropped = std::exchange(draggedCell_, nullptr);
  const bool mouthIsOpen = std::exchange(isOnMonster_, false);
  if (!dropped) return;
  if (!isOnMonster(*dropped)) {
    if (mouthIsOpen) sendEvent(WORD_MONSTER_CLOSE_MOUTH);
    return dropped->tweenHome();
  }
  removeWord(dropped->word());
  sendCustomEvent(WORD_MONSTER_EAT, dropped->word());
}

bool CSAddedWordsGridComponent::isOnMonster(const Cell& cell) const {
  return cell.bounds().overlaps(monsterHitArea_->bounds());
}

}  // namespace customspelling
