/*
 * Turns the server's rows into child nodes and then asks for their details. Subclasses steer this
 * by overriding which rows are taken, what is created from them and whether an empty folder is
 * acceptable.
 */
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/FolderNode.h"

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/CompreExerciseNode.h"
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/SpellingListFolderNode.h"
#include "common/tools/QMLogger.h"

namespace launcher {

void FolderNode::populate(const stage::Value& reply) {
  // Noted before setPopulated changes the answer, because requestDetails needs to know whether the
  // children are new.
  const bool isNew = !isPopulated();
  if (isNew) {
    std::vector<stage::Ref<DataMenuNode>> nodes;
    for (const stage::Value& row : reply.items())
      if (takes(row)) nodes.push_back(isLeaf() ? createExercise(row) : createFolder(row));
    replaceChildNodes(nodes);
    // An empty reply leaves the folder unpopulated unless it may be empty, so a later reply is
    // still read.
    setPopulated(mayBeEmpty() || !nodes.empty());
  }
  requestDetails(isNew);
}

// A row that is no spelling list gives null there and becomes an ordinary folder.
stage::Ref<DataMenuNode> FolderNode::createFolder(const stage::Value& row) {
  const stage::Ref<DataMenuNode> list = createSpellingList(row);
  return list ? list : make<FolderNode>(row);
}

stage::Ref<DataMenuNode> FolderNode::createExercise(const stage::Value& row) {
  return stage::make<CompreExerciseNode>(row, this, root());
}

stage::Ref<DataMenuNode> FolderNode::createSpellingList(const stage::Value& row) {
  if (row.get("menuable_type") != stage::Value("SpellingList")) return nullptr;
  return stage::make<SpellingListFolderNode>(row.get("id").toText(), row.get("name").text(), this, root(),
                                             row.get("leaf").toFlag(), row.get("menuable_id").toInteger());
}

void FolderNode::requestDetails(bool isNew) {
  // The first child stands for all, as populate makes either exercises or folders, depending on
  // isLeaf.
  const bool hasCompreExercises =
      !childNodes().empty() && dynamic_cast<CompreExerciseNode*>(childNodes().front().get());
  if (isNew && hasCompreExercises) loadQuartzExerciseMetadata();
  // Scores are asked for each time, also when the children were kept, while metadata is loaded
  // only for new ones.
  loadScores();
}

// The key names the field of a score row that holds the id to match; a row without a matching node
// is logged and skipped.
void FolderNode::populateMatchingScores(const stage::Value& reply, const char* key) {
  for (const stage::Value& row : reply.items()) {
    if (DataMenuNode* node = findMatchingNode(row.get(key).toInteger()))
      node->populateScore(row);
    else
      common::QMLogger::debug("You have received a score that does not match any of the menu nodes");
  }
}

}  // namespace launcher
