/*
 * A fixed menu entry at the top level, with the root as its parent too.
 */
#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/DataMenuNode.h"

namespace launcher {

// The book shelf.
class BooksNode : public NoDataMenuNode {
 public:
  explicit BooksNode(DataMenuNode* root) : NoDataMenuNode("BooksBtn", "Books", root, root) {}
};

}  // namespace launcher
