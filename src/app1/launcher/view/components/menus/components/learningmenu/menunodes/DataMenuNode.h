#pragma once

#include <vector>

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/NoDataMenuNode.h"
#include "stage/events/Callback.h"
#include "stage/values/Value.h"

namespace launcher {

// A node that the server knows. It asks for its children and its student's scores by events of the root, and
// whoever hears them brings the replies back to it.
class DataMenuNode : public NoDataMenuNode {
 public:
  // A CustomEvent with the node
  static constexpr const char* REQUEST_NODE_MENU_DATA = "DataMenuNode.RequestNodeMenuData";

  using ScoreListener = stage::Callback<const DataMenuNode&>;

  DataMenuNode(std::string nodeID, std::string title, DataMenuNode* parent = nullptr,
               DataMenuNode* root = nullptr);

  bool requiresData() const override { return true; }
  void requestNodeMenuData() { sendToRoot(REQUEST_NODE_MENU_DATA); }
  // Takes the reply, a list of rows. A node that has its children keeps them.
  virtual void populate(const stage::Value& reply);
  bool isPopulated() const override { return populated_; }
  const std::vector<stage::Ref<DataMenuNode>>& childNodes() const { return childNodes_; }
  // Whether its children are exercises.
  virtual bool isLeaf() const { return false; }

  // Takes the scores of the children, a list of rows.
  virtual void populateScores(const stage::Value& reply);
  // Takes its own row.
  void populateScore(const stage::Value& row);
  // Calls once, as soon as the scores are there; that can be now.
  void waitTillScoreIsPopulated(const ScoreListener& listener);

  // How much has been completed, in percent.
  int progressPercent() const;
  // The percentage that earns the trophy.
  virtual int awardPercent() const;

  // The children stay, until the next reply replaces them.
  void clearPopulatedData() override;

 protected:
  struct Scores {
    int complete = 0;
    int outOf = 0;
    int latestTotalPercent = 0;
    int score = 0;
  };
  const Scores& scores() const { return scores_; }

  void setPopulated(bool populated) { populated_ = populated; }
  void sendToRoot(const char* request);
  // A known id keeps its place, with the new node; a new one comes last; one that is not among them goes.
  void replaceChildNodes(const std::vector<stage::Ref<DataMenuNode>>& nodes);

 private:
  void addNode(const stage::Ref<DataMenuNode>& node);

  std::vector<stage::Ref<DataMenuNode>> childNodes_;
  bool populated_ = false;
  Scores scores_;
  bool scoresPopulated_ = false;
  std::vector<ScoreListener> scoreListeners_;
};

}  // namespace launcher
