/*
 * A fixed menu entry whose texts are written here, not read from a server's row.
 */
#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/DataMenuNode.h"

namespace launcher {

// The maker's competition app.
class BTGameMenuNode : public NoDataMenuNode {
 public:
  explicit BTGameMenuNode(DataMenuNode* root) : NoDataMenuNode("BTGameBtn", "Braintide", root, root) {}
};

}  // namespace launcher
