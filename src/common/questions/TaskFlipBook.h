#pragma once

#include "common/pages/FlipBook.h"
#include "common/questions/QuestionTaskBase.h"
#include "common/tools/elements/ChoiceElements.h"

namespace common {

// Turn the cards of a flip book until the right answer shows. The card that shows at the marking is the
// answer.
class TaskFlipBook : public QuestionTaskBase {
 public:
  using QuestionTaskBase::QuestionTaskBase;

  void setupFlipBook(FlipBookElement* element, SpriteRipper* spriteRipper);

 protected:
  void retrieveUserData() override;
  void showCorrectAnswers() override;
  void showUserAnswers() override;

 private:
  stage::Ref<FlipBookCard> makeCover() const;
  stage::Ref<FlipBookCard> makeCard(const ArrayElementValue& value) const;
  void onTapped();
  void showCard(const stage::Value& id);

  stage::Ref<FlipBookElement> element_;
  stage::Ref<FlipBook> book_;
  // The part of the book on which the pointer was pressed; none once it has left the book.
  const stage::EventDispatcher* pressed_ = nullptr;
};

}  // namespace common
