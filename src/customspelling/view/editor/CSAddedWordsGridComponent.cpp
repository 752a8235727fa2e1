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
constexpr double REFUSED_ICON_SIZE = 0.75;

// Above the keyboard
constexpr int FEWER_ROWS = 3;
constexpr double LOWER_ROW_HEIGHT = 56;
constexpr double HIGHER_BY = 18;

}  // namespace

void CSAddedWordsGridComponent::setupCSAddedWordsGridComponent(common::SpriteRipper* spriteRipper,
                                                               bool wordsCanBeDragged) {
  isAnimated = true;
  wordsCanBeDragged_ = wordsCanBeDragged;
  drawFrom(spriteRipper);
  spriteRipper->ripButton(art("CSAddedWordBtn"), Cell::BUTTON);
  if (wordsCanBeDragged) {
    spriteRipper->ripSprite(art("CSWarningIcon"), Cell::REFUSED_ICON, REFUSED_ICON_SIZE, REFUSED_ICON_SIZE);
    createMonsterHitArea();
  }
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

void CSAddedWordsGridComponent::addWord(const std::string& word, Standing standing) {
  if (isWordInList(word))
    return common::QMLogger::warning("The word, '" + word + "', has already been added to this list!");
  if (find(word)) removeWord(word);
  const auto cell = stage::make<Cell>();
  cell->setupCSAddedWordCellComponent(pictures(), word, standing, wordsCanBeDragged_);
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

bool CSAddedWordsGridComponent::takeIntoList(const std::string& word, const std::string& spelling) {
  const stage::Ref<Cell> cell = find(word);
  if (const Cell* other = find(spelling); other && other != cell) {
    if (other->standing() != Standing::REFUSED) return false;
    removeWord(spelling);
  }
  cell->enterList(spelling);
  return true;
}

void CSAddedWordsGridComponent::refuse(const std::string& word) { find(word)->refuse(); }

bool CSAddedWordsGridComponent::isWordInList(const std::string& word) const {
  const Cell* cell = find(word);
  return cell && cell->standing() != Standing::REFUSED;
}

bool CSAddedWordsGridComponent::isLookedUp(const std::string& word) const {
  const Cell* cell = find(word);
  return cell && cell->standing() == Standing::LOOKED_UP;
}

std::string CSAddedWordsGridComponent::nextToLookUp() const {
  const auto next = std::find_if(cells_.begin(), cells_.end(),
                                 [](const auto& cell) { return cell->standing() == Standing::LOOKED_UP; });
  return next == cells_.end() ? "" : (*next)->word();
}

// ---- Their places

stage::Point CSAddedWordsGridComponent::homeOf(int index) const {
  if (!keyboardIsOpen_)
    return {index / NUM_ROWS * COLUMN_WIDTH * scaleAmount(), index % NUM_ROWS * ROW_HEIGHT * scaleAmount()};
  const int columnsInSight = static_cast<int>((getStageWidth() - x()) / (COLUMN_WIDTH * scaleAmount()));
  const int columns = (numOfWords() + FEWER_ROWS - 1) / FEWER_ROWS;
  const int column = index / FEWER_ROWS - std::max(0, columns - columnsInSight);
  return {column * COLUMN_WIDTH * scaleAmount(),
          (index % FEWER_ROWS * LOWER_ROW_HEIGHT - HIGHER_BY) * scaleAmount()};
}

void CSAddedWordsGridComponent::placeCells() {
  for (int i = 0; i < numOfWords(); ++i) cells_[i]->updateHomePos(homeOf(i));
}

void CSAddedWordsGridComponent::makeRoomForKeyboard(bool keyboardIsOpen) {
  if (std::exchange(keyboardIsOpen_, keyboardIsOpen) == keyboardIsOpen) return;
  for (int i = 0; i < numOfWords(); ++i) cells_[i]->moveHome(homeOf(i));
}

// ---- To the monster

void CSAddedWordsGridComponent::onDragStarted(const stage::Event& event) {
  draggedCell_ = dynamic_cast<Cell*>(event.target());
  isCarriedOff_ = false;
  raiseToTop(draggedCell_);
}

void CSAddedWordsGridComponent::onDragMoved() {
  if (!draggedCell_) return;
  if (!isCarriedOff_ && !draggedCell_->isNearHome()) {
    isCarriedOff_ = true;
    sendEvent(WORD_CARRIED_OFF);
  }
  if (isOnMonster(*draggedCell_) == isOnMonster_) return;
  isOnMonster_ = !isOnMonster_;
  sendEvent(isOnMonster_ ? WORD_MONSTER_OPEN_MOUTH : WORD_MONSTER_CLOSE_MOUTH);
}

void CSAddedWordsGridComponent::onDragReleased() {
  const stage::Ref<Cell> dropped = std::exchange(draggedCell_, nullptr);
  const bool mouthIsOpen = std::exchange(isOnMonster_, false);
  if (!dropped) return;
  if (!isOnMonster(*dropped)) {
    if (mouthIsOpen) sendEvent(WORD_MONSTER_CLOSE_MOUTH);
    dropped->tweenHome();
    // A popup ends the drag too, but nobody has lifted the finger then.
    const bool isTapped = !isCarriedOff_ && dropped->enabled();
    if (isTapped && dropped->standing() == Standing::REFUSED)
      sendCustomEvent(REFUSED_WORD_TAPPED, dropped->word());
    return;
  }
  removeWord(dropped->word());
  sendCustomEvent(WORD_MONSTER_EAT, dropped->word());
}

bool CSAddedWordsGridComponent::isOnMonster(const Cell& cell) const {
  return cell.bounds().overlaps(monsterHitArea_->bounds());
}

}  // namespace customspelling
