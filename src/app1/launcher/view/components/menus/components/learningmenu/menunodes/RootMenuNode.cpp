/*
 * Turns the rows of the student's menu into year levels and leaves out those that the white list
 * does not name.
 */
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/RootMenuNode.h"

#include <algorithm>

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/SubjectMenuNode.h"

namespace launcher {

stage::Ref<DataMenuNode> RootMenuNode::createFolder(const stage::Value& row) {
  return stage::make<SubjectMenuNode>(row.get("id").toText(), row.get("name").text(), this, root());
}

bool RootMenuNode::takes(const stage::Value& row) const {
  // Ids are compared as text: with the list {"3"}, a row of id 3 is taken and one of id 4 is not.
  return !isRestricted() ||
         std::find(whiteList_.begin(), whiteList_.end(), row.get("id").toText()) != whiteList_.end();
}

}  // namespace launcher
