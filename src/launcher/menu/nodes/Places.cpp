/*
 * Keeps the tree of menu nodes, merges new children into it and stores the scores of each node.
 * Requests go up as events of the root, and replies come back through populate() and
 * populateScores(). Score listeners wait in the node until its own row arrives, and clearing a
 * node discards them.
 */
#include "launcher/menu/nodes/Places.h"

#include <algorithm>

#include "common/tools/events/CustomEvent.h"

namespace launcher {

NoDataMenuNode::NoDataMenuNode(std::string nodeID, std::string title, DataMenuNode* parent,
                               DataMenuNode* root)
    : nodeID_(std::move(nodeID)), title_(std::move(title)), parent_(parent), root_(root) {}

bool NoDataMenuNode::isRoot() const { return root() == this; }

// The root link can only be set here, as it needs a DataMenuNode. It is weak, so a root does not
// keep itself alive.
DataMenuNode::DataMenuNode(std::string nodeID, std::string title, DataMenuNode* parent, DataMenuNode* root)
    : NoDataMenuNode(std::move(nodeID), std::move(title), parent, root) {
  if (!root) becomeRoot(this);
}

void DataMenuNode::sendToRoot(const char* request) {
  if (DataMenuNode* menu = root()) menu->dispatchEvent(common::CustomEvent(request, stage::Value(this)));
}

void DataMenuNode::populate(const stage::Value&) { setPopulated(true); }

// Adding comes before erasing, so known nodes keep their places: children A, B and a reply of B, C
// give A, B, C and then B, C.
void DataMenuNode::replaceChildNodes(const std::vector<stage::Ref<DataMenuNode>>& nodes) {
  for (const auto& node : nodes) addNode(node);
  std::erase_if(childNodes_, [&](const auto& child) {
    return std::none_of(nodes.begin(), nodes.end(),
                        [&](const auto& node) { return node->nodeID() == child->nodeID(); });
  });
}

void DataMenuNode::addNode(const stage::Ref<DataMenuNode>& node) {
  const auto known = std::find_if(childNodes_.begin(), childNodes_.end(),
                                  [&](const auto& child) { return child->nodeID() == node->nodeID(); });
  if (known == childNodes_.end()) return childNodes_.push_back(node);
  // Otherwise the old node is cleared, with all below it, before the new one takes its place.
  // Exercises go this way each time, as they keep the default answer of false.
  if ((*known)->isAsGoodAs(*node)) return;
  (*known)->clearPopulatedData();
  *known = node;
}

void DataMenuNode::populateScores(const stage::Value& reply) {
  const stage::List& rows = reply.items();
  for (std::size_t i = 0; i < std::min(rows.size(), childNodes_.size()); ++i)
    childNodes_[i]->populateScore(rows[i]);
}

void DataMenuNode::populateScore(const stage::Value& row) {
  if (!row.has("id")) return;
  scores_ = {.complete = row.get("complete").toInteger(),
             .outOf = row.get("out_of").toInteger(),
             .latestTotalPercent = row.get("latest_total_percent").toInteger(),
             .score = row.get("score").toInteger()};
  scoresPopulated_ = true;
  // The list is emptied before the calls, so a listener may register again without disturbing the
  // loop. It is then called at once, because scoresPopulated_ is already set.
  for (const ScoreListener& listener : std::exchange(scoreListeners_, {})) listener(*this);
}

void DataMenuNode::waitTillScoreIsPopulated(const ScoreListener& listener) {
  if (scoresPopulated_) return listener(*this);
  std::erase_if(scoreListeners_, [](const ScoreListener& each) { return !each.holds(); });
  scoreListeners_.push_back(listener);
}

// The cast keeps the fraction: 3 of 12 gives 25, where integer division would give 0.
int DataMenuNode::progressPercent() const {
  return stage::toInteger(static_cast<double>(scores_.complete) / scores_.outOf * 100);
}

// An average over the completed ones: a total of 270 over 3 gives 90.
int DataMenuNode::awardPercent() const {
  return stage::toInteger(static_cast<double>(scores_.latestTotalPercent) / scores_.complete);
}

void DataMenuNode::clearPopulatedData() {
  for (const auto& child : childNodes_) child->clearPopulatedData();
  populated_ = false;
  scores_ = {-1, -1, -1, -1};
  scoresPopulated_ = false;
  scoreListeners_.clear();
}

}  // namespace launcher
