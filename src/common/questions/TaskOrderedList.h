#pragma once

#include "common/questions/QuestionTaskBase.h"
#include "common/tools/elements/ChoiceElements.h"
#include "common/widgets/boxes/ListItem.h"
#include "common/widgets/boxes/VBox.h"

namespace common {

// Drag the rows of a list into their order. Answered with the first row that is moved.
class TaskOrderedList : public QuestionTaskBase {
 public:
  using QuestionTaskBase::QuestionTaskBase;

  void setupOrderedList(OrderedListElement* element, SpriteRipper* spriteRipper);

 protected:
  void retrieveUserData() override;
  void showCorrectAnswers() override;
  // With a mark beside each row.
  void showUserAnswers() override;

 private:
  void onDropped();
  // Ids without a row are passed over.
  void arrange(const std::vector<int>& ids);

  stage::Ref<SpriteRipper> spriteRipper_;
  stage::Ref<OrderedListElement> element_;
  std::vector<stage::Ref<ListItem>> rows_;
  stage::Ref<VBox> list_;
  std::vector<int> userOrder_;
};

}  // namespace common
