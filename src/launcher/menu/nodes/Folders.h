#pragma once

#include "launcher/menu/nodes/Exercises.h"
#include "launcher/menu/nodes/Places.h"

namespace launcher {

// A folder of folders or, as a leaf, of exercises. A row of the server becomes a child of the class that
// createFolder() or createExercise() chooses; which further replies a folder asks for is up to
// requestDetails().
class FolderNode : public DataMenuNode {
 public:
  // CustomEvents with the folder
  static constexpr const char* REQUEST_NODE_SCORE_DATA = "FolderNode.RequestNodeScoreData";
  static constexpr const char* REQUEST_QUARTZ_EXERCISE_METADATA = "FolderNode.RequestQuartzExerciseMetadata";

  FolderNode(std::string nodeID, std::string title, DataMenuNode* parent = nullptr,
             DataMenuNode* root = nullptr, bool leaf = false)
      : DataMenuNode(std::move(nodeID), std::move(title), parent, root), leaf_(leaf) {}

  void populate(const stage::Value& reply) override;
  bool isLeaf() const override { return leaf_; }

 protected:
  virtual stage::Ref<DataMenuNode> createFolder(const stage::Value& row);
  virtual stage::Ref<DataMenuNode> createExercise(const stage::Value& row);
  // Whether the menu offers the row at all.
  virtual bool takes(const stage::Value& /*row*/) const { return true; }
  // Whether a leaf without exercises is complete, or waits for a later reply.
  virtual bool mayBeEmpty() const { return !isLeaf(); }
  bool isAsGoodAs(const DataMenuNode& newer) const override;
  // After each reply; `isNew` when this one has brought the children.
  virtual void requestDetails(bool isNew);

  void loadScores() { sendToRoot(REQUEST_NODE_SCORE_DATA); }
  void loadQuartzExerciseMetadata() { sendToRoot(REQUEST_QUARTZ_EXERCISE_METADATA); }

  // Gives each row to the child that findMatchingNode() finds for the number that the row has under the key.
  void populateMatchingScores(const stage::Value& reply, const char* key);
  virtual DataMenuNode* findMatchingNode(int /*id*/) const { return nullptr; }

  // A folder of that class, filled from the row.
  template <class Folder>
  stage::Ref<DataMenuNode> make(const stage::Value& row) {
    return stage::make<Folder>(row.get("id").toText(), row.get("name").text(), this, root(),
                               row.get("leaf").toFlag());
  }
  // A SpellingListFolderNode for a spelling list, else none.
  stage::Ref<DataMenuNode> createSpellingList(const stage::Value& row);

 private:
  bool leaf_;
};

// Spelling, or a group of spelling lists.
class SpellingFolderNode : public FolderNode {
 public:
  using FolderNode::FolderNode;

 protected:
  stage::Ref<DataMenuNode> createFolder(const stage::Value& row) override;
  stage::Ref<DataMenuNode> createExercise(const stage::Value& row) override;
};

// A spelling list with its groups of games or, as a leaf, one of these groups.
class SpellingListFolderNode : public FolderNode {
 public:
  SpellingListFolderNode(std::string nodeID, std::string title, DataMenuNode* parent, DataMenuNode* root,
                         bool leaf, int spellingListId)
      : FolderNode(std::move(nodeID), std::move(title), parent, root, leaf),
        spellingListId_(spellingListId) {}

  int spellingListId() const { return spellingListId_; }

  void populateScores(const stage::Value& reply) override;

 protected:
  stage::Ref<DataMenuNode> createExercise(const stage::Value& row) override;
  DataMenuNode* findMatchingNode(int gameId) const override;
  bool isAsGoodAs(const DataMenuNode& newer) const override;

 private:
  int spellingListId_;
};

// Base of the folders whose exercises stand on the question server. What that server says of them is asked
// for anew at every visit.
class QuartzFolderNode : public FolderNode {
 public:
  using FolderNode::FolderNode;

  void populateScores(const stage::Value& reply) override;

 protected:
  bool mayBeEmpty() const override { return true; }
  void requestDetails(bool isNew) override;
  DataMenuNode* findMatchingNode(int exeID) const override;
};

// A folder of comprehension.
class CompreFolderNode : public QuartzFolderNode {
 public:
  using QuartzFolderNode::QuartzFolderNode;

 protected:
  stage::Ref<DataMenuNode> createFolder(const stage::Value& row) override {
    return make<CompreFolderNode>(row);
  }
  stage::Ref<DataMenuNode> createExercise(const stage::Value& row) override {
    return stage::make<CompreExerciseNode>(row, this, root());
  }
};

// A folder of grammar or writing.
class GrammarFolderNode : public QuartzFolderNode {
 public:
  using QuartzFolderNode::QuartzFolderNode;

 protected:
  stage::Ref<DataMenuNode> createFolder(const stage::Value& row) override {
    return make<GrammarFolderNode>(row);
  }
  stage::Ref<DataMenuNode> createExercise(const stage::Value& row) override {
    return stage::make<GrammarExerciseNode>(row, this, root());
  }
};

// A year level: its subjects.
class SubjectMenuNode : public FolderNode {
 public:
  using FolderNode::FolderNode;

 protected:
  stage::Ref<DataMenuNode> createFolder(const stage::Value& row) override;
};

// The student's menu: the year levels.
class RootMenuNode : public FolderNode {
 public:
  RootMenuNode(std::string nodeID, std::string title) : FolderNode(std::move(nodeID), std::move(title)) {}

  // The ids of the only year levels that the student may open; none: all. Those that are there already stay.
  void restrictNodes(std::vector<std::string> whiteList) { whiteList_ = std::move(whiteList); }
  bool isRestricted() const { return !whiteList_.empty(); }

 protected:
  stage::Ref<DataMenuNode> createFolder(const stage::Value& row) override;
  bool takes(const stage::Value& row) const override;
  void requestDetails(bool) override {}

 private:
  std::vector<std::string> whiteList_;
};

}  // namespace launcher
