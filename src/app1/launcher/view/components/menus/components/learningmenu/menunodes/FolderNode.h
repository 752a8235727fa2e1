#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/DataMenuNode.h"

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

}  // namespace launcher
