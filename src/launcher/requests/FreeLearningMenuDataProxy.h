#pragma once

#include "launcher/requests/MenuNodeProxy.h"

namespace launcher {

// Fetches the children of nodes.
class FreeLearningMenuDataProxy : public MenuNodeProxy {
 public:
  static constexpr const char* NAME = "FreeLearningMenuDataProxy";

  explicit FreeLearningMenuDataProxy(std::string coreKey) : MenuNodeProxy(NAME, std::move(coreKey)) {}

  void requestData(const stage::Ref<DataMenuNode>& node) override;
};

}  // namespace launcher
