#include "common/questions/TaskOrderedList.h"

#include "common/questions/AnswerMark.h"

namespace common {

namespace {

// In design units.
constexpr int FONT_SIZE = 30;
constexpr int SPACING = 10;
constexpr int ROOM_BESIDE_ROW = 40;
constexpr int ROOM_ABOVE_ROW = 16;
// From here on rows have a picture of their own, whose corners are made to be stretched so far.
constexpr int WIDE_ROW = 300;

}  // namespace

void TaskOrderedList::setupOrderedList(OrderedListElement* element, SpriteRipper* spriteRipper) {
  setupQuestionComponent(element);
  element_ = element;
  spriteRipper_ = spriteRipper;
  double widest = 0;
  for (const ArrayElementValue& value : element->values()) {
    const auto row = stage::make<ListItem>();
    row->setup(stage::make<ListItemObject>(value), FONT_SIZE, unscaledWidth() - ROOM_BESIDE_ROW);
    widest = std::max(widest, std::ceil(row->width() / scaleAmount()) + ROOM_BESIDE_ROW);
    rows_.push_back(row);
  }
  double height = 0;
  for (const auto& row : rows_) {
    const double rowHeight = std::ceil(row->height() / scaleAmount()) + ROOM_ABOVE_ROW;
    row->putOn(spriteRipper, widest < WIDE_ROW ? "DragBackground" : "DragRowBackground", widest, rowHeight);
    height += rowHeight + SPACING;
  }
  list_ = stage::make<VBox>(SPACING, std::max(widest, 1.0), std::max(height, 1.0), true);
  for (const auto& row : rows_) list_->addComponent(row);
  addComponent(list_);
  addEventListener(BoxDraggable::COMPONENT_DROPPED, this, &TaskOrderedList::onDropped);
}

void TaskOrderedList::onDropped() {
  setAnswered(true);
  testIsReadyForMarking();
}

void TaskOrderedList::retrieveUserData() {
  for (int i = 0; i < list_->numComponentsInBox(); ++i)
    userOrder_.push_back(dynamic_cast<ListItem&>(*list_->getCompAtIndex(i)).listItemData().id);
  element_->userAnswer().setData(ArrayAnswer::ofIds(userOrder_));
  element_->setState(ExerciseElementConstants::STATE_READY);
}

void TaskOrderedList::showCorrectAnswers() { arrange(element_->correctOrder()); }

void TaskOrderedList::showUserAnswers() {
  arrange(userOrder_);
  const std::vector<int>& correct = element_->correctOrder();
  for (std::size_t i = 0; i < userOrder_.size(); ++i) {
    QMComponent& row = *list_->getCompAtIndex(i);
    QMComponent& mark =
        AnswerMark::show(row, i < correct.size() && correct[i] == userOrder_[i], spriteRipper_);
    mark.setPlace(-mark.width(), (row.height() - mark.height()) / 2);
  }
}

void TaskOrderedList::arrange(const std::vector<int>& ids) {
  list_->splice(0, list_->numComponentsInBox());
  for (const auto& row : rows_) AnswerMark::hide(*row);
  for (const int id : ids)
    for (const auto& row : rows_)
      if (row->listItemData().id == id) list_->addComponent(row);
}

}  // namespace common
