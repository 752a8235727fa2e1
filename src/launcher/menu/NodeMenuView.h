#pragma once

#include "common/widgets/pictures/SpinnerComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "launcher/menu/nodes/Places.h"

namespace launcher {

// Base of all that shows a node of the learning menu. The menu's screen owns one at a time, and tells it to
// go by closeView(). It is built at once, fills itself in the first frame in which the node can be shown, and
// is enabled in both states. It doesn't ask for the node's data; its owner has done so.
class NodeMenuView : public common::QMComponent {
 public:
  // Plain; the view has ended and may be taken away.
  static constexpr const char* MENU_NODE_VIEW_CLOSE_VIEW = "MenuNodeViewCloseView";

  // Views with a closing animation replace it, and call it at the end.
  virtual void closeView();

  void animateMe() override;
  void clearComponentData() override;

 protected:
  // The ripper is the owner's, with all pictures of the menu.
  NodeMenuView(const stage::Ref<NoDataMenuNode>& node, common::SpriteRipper* spriteRipper);
  void created() override;

  // What can be shown before the data is there.
  virtual void buildViewTemplate() = 0;
  // The rest; called once.
  virtual void populateView() = 0;

  // The place is in stage pixels. Spinners go when the view is filled.
  stage::Ref<common::SpinnerComponent> createSpinner(double x, double y);

  // Fills the screen.
  stage::Ref<common::StaticSpriteComponent> createBackground(std::string_view frameName);

  template <class Node = DataMenuNode>
  Node* node() const {
    return dynamic_cast<Node*>(node_.get());
  }

 private:
  void clearSpinners();

  stage::Ref<NoDataMenuNode> node_;
  bool isWaitingForData_ = true;
  std::vector<stage::Ref<common::SpinnerComponent>> spinnersAr_;
};

}  // namespace launcher
