/*
 * A fixed menu entry directly below the root, which is passed as parent and root alike.
 */
#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/DataMenuNode.h"

namespace launcher {

// The arcade games.
class ArcadeNode : public NoDataMenuNode {
 public:
  explicit ArcadeNode(DataMenuNode* root) : NoDataMenuNode("ArcadeBtn", "Arcade Games", root, root) {}
};

}  // namespace launcher
