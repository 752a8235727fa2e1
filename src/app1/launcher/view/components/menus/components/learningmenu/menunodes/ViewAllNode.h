#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/DataMenuNode.h"

namespace launcher {

// The tag of the tile that shows all children of a folder.
class ViewAllNode : public stage::Object {
 public:
  explicit ViewAllNode(const stage::Ref<DataMenuNode>& node) : node(node) {}

  const stage::Ref<DataMenuNode> node;
};

}  // namespace launcher
