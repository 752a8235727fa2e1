#pragma once

#include "common/records/EarningProxy.h"

namespace spelling {

// Saves the result of an exercise on a list of the student's own.
class CustomSpellingScoreSavingProxy : public common::EarningProxy {
 public:
  static constexpr const char* NAME = "CustomSpellingScoreSavingProxy";

  explicit CustomSpellingScoreSavingProxy(std::string coreKey) : EarningProxy(NAME, std::move(coreKey)) {}

  void saveScore(int correct, int outOf, const std::string& csListId, int gameId);

 private:
  void onSaved(const common::APIRequest& reply);
};

}  // namespace spelling
