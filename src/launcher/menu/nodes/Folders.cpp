/*
 * Turns the rows of a server reply into child nodes and hands score rows to those children.
 * populate() makes an exercise of each accepted row in a leaf and a folder elsewhere, merges them
 * with the present children and then calls requestDetails(), which may send further requests
 * through the root. The subclasses vary the classes they create, the way a score row finds its
 * child and what is asked for after a reply. Scores need the children to be there first, because
 * they are matched against childNodes().
 */
#include "launcher/menu/nodes/Folders.h"

#include <algorithm>
#include <typeinfo>

#include "common/tools/QMLogger.h"
#include "common/tools/consts/SubjectConsts.h"
#include "launcher/menu/nodes/Exercises.h"

namespace launcher {

using common::SubjectConsts;

// Once the node is populated, a further reply changes no children and only leads to
// requestDetails(false). An ordinary leaf that gets no rows stays unpopulated, so its next reply
// counts as new again.
void FolderNode::populate(const stage::Value& reply) {
  const bool isNew = !isPopulated();
  if (isNew) {
    std::vector<stage::Ref<DataMenuNode>> nodes;
    for (const stage::Value& row : reply.items())
      if (takes(row)) nodes.push_back(isLeaf() ? createExercise(row) : createFolder(row));
    replaceChildNodes(nodes);
    setPopulated(mayBeEmpty() || !nodes.empty());
  }
  requestDetails(isNew);
}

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

bool FolderNode::isAsGoodAs(const DataMenuNode& newer) const {
  return typeid(*this) == typeid(newer) && title() == newer.title() && isLeaf() == newer.isLeaf();
}

// The first child alone decides whether this is a leaf of comprehension exercises. Their metadata
// is requested only when the children are new, the scores after each reply.
void FolderNode::requestDetails(bool isNew) {
  const bool hasCompreExercises =
      !childNodes().empty() && dynamic_cast<CompreExerciseNode*>(childNodes().front().get());
  if (isNew && hasCompreExercises) loadQuartzExerciseMetadata();
  loadScores();
}

void FolderNode::populateMatchingScores(const stage::Value& reply, const char* key) {
  for (const stage::Value& row : reply.items()) {
    if (DataMenuNode* node = findMatchingNode(row.get(key).toInteger()))
      node->populateScore(row);
    else
      common::QMLogger::debug("You have received a score that does not match any of the menu nodes");
  }
}

stage::Ref<DataMenuNode> SpellingFolderNode::createFolder(const stage::Value& row) {
  const stage::Ref<DataMenuNode> list = createSpellingList(row);
  return list ? list : make<SpellingFolderNode>(row);
}

stage::Ref<DataMenuNode> SpellingFolderNode::createExercise(const stage::Value& row) {
  return stage::make<SpellingExerciseNode>(row, this, root());
}

stage::Ref<DataMenuNode> SpellingListFolderNode::createExercise(const stage::Value& row) {
  return stage::make<SpellingExerciseNode>(row, this, root());
}

// Above the leaf, the base pairs rows with children by position. In a leaf the game_id decides, so
// the order of the rows does not matter.
void SpellingListFolderNode::populateScores(const stage::Value& reply) {
  if (!isLeaf()) return FolderNode::populateScores(reply);
  populateMatchingScores(reply, "game_id");
}

DataMenuNode* SpellingListFolderNode::findMatchingNode(int gameId) const {
  for (const auto& child : childNodes())
    if (const auto* game = dynamic_cast<SpellingExerciseNode*>(child.get()); game && game->gameId() == gameId)
      return child;
  return nullptr;
}

// The base must be asked first: it compares the typeid, without which the cast to a reference
// would throw std::bad_cast for a node of another class.
bool SpellingListFolderNode::isAsGoodAs(const DataMenuNode& newer) const {
  return FolderNode::isAsGoodAs(newer) &&
         spellingListId_ == dynamic_cast<const SpellingListFolderNode&>(newer).spellingListId_;
}

// The reverse of the base: scores are requested once, metadata after each reply to a leaf.
void QuartzFolderNode::requestDetails(bool isNew) {
  if (isNew) loadScores();
  if (isLeaf()) loadQuartzExerciseMetadata();
}

void QuartzFolderNode::populateScores(const stage::Value& reply) {
  if (!isLeaf()) return FolderNode::populateScores(reply);
  populateMatchingScores(reply, "exe_id");
}

DataMenuNode* QuartzFolderNode::findMatchingNode(int exeID) const {
  for (const auto& child : childNodes())
    if (const auto* exercise = dynamic_cast<ExerciseNode*>(child.get());
        exercise && stage::Value(exercise->exeID()).toInteger() == exeID)
      return child;
  return nullptr;
}

// The class chosen here carries on downwards, since each of these folders creates its own kind
// below it. Any other name gives a plain FolderNode, whose leaves hold CompreExerciseNodes.
stage::Ref<DataMenuNode> SubjectMenuNode::createFolder(const stage::Value& row) {
  const std::string& subject = row.get("name").text();
  if (subject == SubjectConsts::COMPRE) return make<CompreFolderNode>(row);
  if (subject == SubjectConsts::SPELLING) return make<SpellingFolderNode>(row);
  if (subject == SubjectConsts::GRAMMAR || subject == SubjectConsts::WRITING)
    return make<GrammarFolderNode>(row);
  return make<FolderNode>(row);
}

stage::Ref<DataMenuNode> RootMenuNode::createFolder(const stage::Value& row) {
  return stage::make<SubjectMenuNode>(row.get("id").toText(), row.get("name").text(), this, root());
}

// Ids are compared as text. A year level refused here is also dropped from the present children
// when the next new reply is merged.
bool RootMenuNode::takes(const stage::Value& row) const {
  return !isRestricted() ||
         std::find(whiteList_.begin(), whiteList_.end(), row.get("id").toText()) != whiteList_.end();
}

}  // namespace launcher
