#pragma once

#include "launcher/requests/MenuNodeProxy.h"

namespace launcher {

// Fetches the student's scores in the children of nodes.
class FreeLearningMenuScoreProxy : public MenuNodeProxy {
 public:
  static constexpr const char* NAME = "FreeLearningMenuScoreProxy";
  // Between two alerts that the scores are not ready
  static constexpr int MINUTES_OF_BLOCKOUT = 10;

  explicit FreeLearningMenuScoreProxy(std::string coreKey) : MenuNodeProxy(NAME, std::move(coreKey)) {}

  void requestData(const stage::Ref<DataMenuNode>& node) override;

 private:
  void handleScoresNotPrimed();

  double lastAlert_ = 0;
};

}  // namespace launcher
