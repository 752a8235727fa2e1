/*
 * Keeps a node's id and title with weak links to its parent and root.
 */
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/NoDataMenuNode.h"

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/DataMenuNode.h"

namespace launcher {

NoDataMenuNode::NoDataMenuNode(std::string nodeID, std::string title, DataMenuNode* parent,
                               DataMenuNode* root)
    : nodeID_(std::move(nodeID)), title_(std::move(title)), parent_(parent), root_(root) {}

// False once the root has gone, since root() is then null and this is not.
bool NoDataMenuNode::isRoot() const { return root() == this; }

}  // namespace launcher
