#pragma once

#include <span>
#include <vector>

#include "common/tools/objects/CSWordObject.h"
#include "common/tools/objects/FileAsset.h"
#include "common/tools/objects/SpellingQuestionObject.h"
#include "stage/values/Xml.h"

namespace spelling {

// Makes the questions of an exercise out of a spelling list, and knows the sounds that they need. What has no
// word is no question; sentences come out as they are shown.
struct SpellingDataDecoder {
  using Questions = std::vector<common::SpellingQuestionObject>;

  // In the order of the list.
  static Questions parseQuestions(const stage::Xml& list);
  static Questions parseQuestions(const std::vector<stage::Ref<common::CSWordObject>>& words);

  // Every file once: those of the questions that are asked, as the game wants them, and then the voices of
  // the game itself.
  static std::vector<stage::Ref<common::FileAsset>> parseSoundAssets(
      std::span<const common::SpellingQuestionObject> questions, int gameId);
};

}  // namespace spelling
