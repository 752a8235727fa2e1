#pragma once

#include "common/tools/elements/ChoiceElements.h"
#include "common/widgets/lists/ListComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace common {

// A box in a text that shows what was chosen, and opens a list of what can be. The list opens upward where
// there is no room below. Its widget owns it, the body of the question places it.
class DropDown : public QMComponent {
 public:
  // What a box needs to show any of its options, in design units.
  struct Size {
    double width = 0;
    double height = 0;
  };
  DropDown() { isAnimated = true; }

  // Texts wrap at the width.
  static Size measure(const DropDownElement& element, int fontSize, double mostWidth);

  // Its options send ListItem::LISTITEM_SELECTED.
  void setupDropDown(SpriteRipper* spriteRipper, DropDownElement* element, int fontSize, const Size& size);
  // The open list reaches no further down than this place on the stage, and lies above all else in the
  // container.
  void setRoom(double bottomLimit, stage::Container* container);

  // The id of the chosen option, or none.
  int currentlySelectionIndex() const { return selection_; }
  bool answered() const { return selection_ != IdAnswer::NONE; }
  // What a marked one shows; a question mark when there is no such option.
  void showOption(const IElementAnswer& answer);

  // Of the box alone.
  double width() const override { return size_.width * scaleAmount(); }
  double height() const override { return size_.height * scaleAmount(); }

  // Does nothing while it is locked.
  void enableMe() override;
  // Closes the list.
  void disableMe() override;

 private:
  void makeArrow();
  void makeList();
  void showLabel(int id);
  void toggleList();
  void open();
  void raise();
  void close();
  void onSelected(const stage::Event& event);
  void onPressElsewhere(const stage::Event& event);

  stage::Ref<SpriteRipper> spriteRipper_;
  stage::Ref<DropDownElement> element_;
  int fontSize_ = 0;
  Size size_;
  stage::Ref<StaticSpriteComponent> arrow_;
  stage::Ref<ListItem> label_;
  stage::Ref<StaticSpriteComponent> ground_;
  stage::Ref<ListComponent> list_;
  double bottomLimit_ = 0;
  stage::Weak<stage::Container> container_;
  int selection_ = IdAnswer::NONE;
};

}  // namespace common
