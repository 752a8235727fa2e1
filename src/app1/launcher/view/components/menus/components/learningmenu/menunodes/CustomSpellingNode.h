#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/DataMenuNode.h"

namespace launcher {

// The student's own spelling lists.
class CustomSpellingNode : public NoDataMenuNode {
 public:
  explicit CustomSpellingNode(DataMenuNode* root)
      : NoDataMenuNode("CustomSpellingBtn", "Custom Spelling", root, root) {}
};

}  // namespace launcher
