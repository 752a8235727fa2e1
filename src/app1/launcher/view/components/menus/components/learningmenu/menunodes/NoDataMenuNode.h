#pragma once

#include <string>

#include "stage/events/EventDispatcher.h"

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
  // Whether it can be shown: its children are there, or it has none.
  virtual bool isPopulated() const { return true; }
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

}  // namespace launcher
