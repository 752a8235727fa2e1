#pragma once

#include <string>
#include <vector>

#include "stage/events/Callback.h"
#include "stage/events/EventDispatcher.h"
#include "stage/events/Object.h"
#include "stage/values/Value.h"

namespace launcher {

class DataMenuNode;

// Base of all that stands in the learning menu: the years, subjects, lists and exercises that the server
// names, and the fixed places of the main menu. Its parent owns it, and so does whoever shows it or asks the
// server for its children; it never owns what is above it.
class NoDataMenuNode : public stage::EventDispatcher {
 public:
  // Without a root it is one.
  NoDataMenuNode(std::string nodeID, std::string title, DataMenuNode* parent = nullptr,
                 DataMenuNode* root = nullptr);

  const std::string& nodeID() const { return nodeID_; }
  const std::string& title() const { return title_; }
  // The root answers itself, and so does a node whose parent the menu has dropped.
  DataMenuNode* parent() const { return parent_ ? parent_.get() : root(); }
  // None once the menu has been dropped.
  DataMenuNode* root() const { return root_.get(); }
  bool isRoot() const;

  // Whether its children come from the server.
  virtual bool requiresData() const { return false; }
  // Whether its children are there as the server has just named them, or it has none.
  virtual bool isPopulated() const { return true; }
  // Whether it can be shown. Folders that are known from before can, while the server is asked again.
  virtual bool isShowable() const { return true; }
  // Forgets what the server has said of it and of all below it.
  virtual void clearPopulatedData() {}

 protected:
  void becomeRoot(DataMenuNode* self) { root_ = self; }

 private:
  std::string nodeID_;
  std::string title_;
  stage::Weak<DataMenuNode> parent_;
  stage::Weak<DataMenuNode> root_;
};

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
  bool isShowable() const override { return populated_ || (!isLeaf() && !childNodes_.empty()); }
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
  // Whether any exercise below it was ever played.
  virtual bool isAttempted() const { return scores_.complete > 0; }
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
  // A known id keeps its place; a new one comes last; one that is not among them goes.
  void replaceChildNodes(const std::vector<stage::Ref<DataMenuNode>>& nodes);
  // Whether it says all that the newer one of its id says. Then it stays, for it may be shown, and may have
  // got its own children already.
  virtual bool isAsGoodAs(const DataMenuNode& /*newer*/) const { return false; }

 private:
  void addNode(const stage::Ref<DataMenuNode>& node);

  std::vector<stage::Ref<DataMenuNode>> childNodes_;
  bool populated_ = false;
  Scores scores_;
  bool scoresPopulated_ = false;
  std::vector<ScoreListener> scoreListeners_;
};

// The arcade games.
class ArcadeNode : public NoDataMenuNode {
 public:
  explicit ArcadeNode(DataMenuNode* root) : NoDataMenuNode("ArcadeBtn", "Arcade Games", root, root) {}
};

// The maker's competition app.
class BTGameMenuNode : public NoDataMenuNode {
 public:
  explicit BTGameMenuNode(DataMenuNode* root) : NoDataMenuNode("BTGameBtn", "Braintide", root, root) {}
};

// The book shelf.
class BooksNode : public NoDataMenuNode {
 public:
  explicit BooksNode(DataMenuNode* root) : NoDataMenuNode("BooksBtn", "Books", root, root) {}
};

// The student's own spelling lists.
class CustomSpellingNode : public NoDataMenuNode {
 public:
  explicit CustomSpellingNode(DataMenuNode* root)
      : NoDataMenuNode("CustomSpellingBtn", "Custom Spelling", root, root) {}
};

// The shop.
class ShopNode : public NoDataMenuNode {
 public:
  explicit ShopNode(DataMenuNode* root) : NoDataMenuNode("ShopBtn", "Shop", root, root) {}
};

// The tag of a year level's island that leads to the maker's app of sight words.
class GlimmerlexSpecialMenuNode : public stage::Object {
 public:
  explicit GlimmerlexSpecialMenuNode(std::string yearTitle) : yearTitle(std::move(yearTitle)) {}

  const std::string yearTitle;
};

// The tag of the tile that shows all children of a folder.
class ViewAllNode : public stage::Object {
 public:
  explicit ViewAllNode(const stage::Ref<DataMenuNode>& node) : node(node) {}

  const stage::Ref<DataMenuNode> node;
};

}  // namespace launcher
