#pragma once

#include "common/records/requests/APIProxy.h"

namespace spelling {

// Saves the result of an exercise on a list of the student's own.
class CustomSpellingScoreSavingProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "CustomSpellingScoreSavingProxy";

  explicit CustomSpellingScoreSavingProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void saveScore(int correct, int outOf, const std::string& csListId, int gameId);

 private:
  void onSaved(const common::APIRequest& reply);
};

}  // namespace spelling
