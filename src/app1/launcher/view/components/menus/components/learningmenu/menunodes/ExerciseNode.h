#pragma once

#include <optional>

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/DataMenuNode.h"
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/ExerciseLaunchInfoObject.h"

namespace launcher {

// Base of the exercises at the ends of the menu.
class ExerciseNode : public DataMenuNode {
 public:
  ExerciseNode(const stage::Value& exerciseRow, DataMenuNode* parent, DataMenuNode* root);

  // The spelling list, or the exercise on the question server. Empty once the node was cleared.
  const std::string& exeID() const { return exeID_; }
  // None once the node was cleared.
  const std::optional<ExerciseLaunchInfoObject>& exerciseLaunchInfo() const { return exerciseLaunchInfo_; }

  void populate(const stage::Value&) override {}
  int awardPercent() const override { return scores().score; }
  void clearPopulatedData() override;

 private:
  std::optional<ExerciseLaunchInfoObject> exerciseLaunchInfo_;
  std::string exeID_;
};

}  // namespace launcher
