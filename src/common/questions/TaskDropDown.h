#pragma once

#include "common/questions/QuestionTaskBase.h"
#include "common/widgets/boxes/DropDown.h"
#include "common/widgets/text/InlineTextBuilder.h"

namespace common {

// Choose an answer in each drop-down of the body. One widget for all of them; the body places them.
class TaskDropDown : public QuestionTaskBase {
 public:
  using QuestionTaskBase::QuestionTaskBase;

  // Open lists keep above the bottom limit, a place on the stage, and lie above all else in the page.
  void setupDropDown(const std::vector<stage::Ref<DropDownElement>>& elements, SpriteRipper* spriteRipper,
                     double bottomLimit, stage::Container* page);
  const InlineParts& dropDownComponents() const { return parts_; }
  // They all have this width, in design units.
  double widestDropDown() const { return size_.width; }

  void clearComponentData() override;

 protected:
  void retrieveUserData() override;
  void showCorrectAnswers() override;
  void showUserAnswers() override;

 private:
  void onSelected();

  stage::Ref<SpriteRipper> spriteRipper_;
  std::vector<stage::Ref<DropDownElement>> elements_;
  std::vector<stage::Ref<DropDown>> dropDowns_;
  InlineParts parts_;
  DropDown::Size size_;
};

}  // namespace common
