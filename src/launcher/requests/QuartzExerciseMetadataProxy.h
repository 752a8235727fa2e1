#pragma once

#include "launcher/requests/MenuNodeProxy.h"

namespace launcher {

// Asks the question server what it says of the exercises in a folder.
class QuartzExerciseMetadataProxy : public MenuNodeProxy {
 public:
  static constexpr const char* NAME = "QuartzExerciseMetadataProxy";

  explicit QuartzExerciseMetadataProxy(std::string coreKey) : MenuNodeProxy(NAME, std::move(coreKey)) {}

  void requestData(const stage::Ref<DataMenuNode>& folder) override;
};

}  // namespace launcher
