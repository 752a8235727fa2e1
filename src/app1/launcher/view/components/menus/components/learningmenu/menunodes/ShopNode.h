/*
 * A fixed menu entry without server data, whose parent and root are the same node.
 */
#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/DataMenuNode.h"

namespace launcher {

// The shop.
class ShopNode : public NoDataMenuNode {
 public:
  explicit ShopNode(DataMenuNode* root) : NoDataMenuNode("ShopBtn", "Shop", root, root) {}
};

}  // namespace launcher
