#include "customspelling/view/parts/CSView.h"

#include "common/records/FlashVarsVO.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "customspelling/records/CSConsts.h"

namespace customspelling {

namespace {

constexpr double NAME_Y = 57;
constexpr double NAME_SIZE = 36;
constexpr double BUTTON_Y = 70;

}  // namespace

void CSView::writeListName(const std::string& name, double maxWidth, double narrowMaxWidth, double x) {
  if (listName_) return listName_->setText(name);
  const double width = flashVarsVO->isSkinnyAspectRatio() ? narrowMaxWidth : maxWidth;
  listName_ = stage::make<CSLabel>(name, NAME_SIZE, width, 1);
  listName_->setPosition({x * scaleAmount(), translateY(NAME_Y)});
  addComponent(listName_);
}

void CSView::centreListName() {
  listName_->setX((getStageWidth() - listName_->contentWidthOfWidestLine()) / 2);
}

void CSView::placeBehindListName(std::initializer_list<common::QMComponent*> buttons) {
  double x = listName_->x() + listName_->contentWidthOfWidestLine();
  for (common::QMComponent* button : buttons) {
    x += CSConsts::UNSCALED_BTN_X_BUFFER * scaleAmount();
    button->setPosition({x, translateY(BUTTON_Y)});
    x += button->width();
  }
}

}  // namespace customspelling
