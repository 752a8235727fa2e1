#pragma once

#include "common/records/requests/APIProxy.h"
#include "spelling/proxies/SpellingDataDecoder.h"

namespace spelling {

// Fills the exercise record with the chosen game and its questions, shuffled, and has their sounds loaded. A
// list of the student's own is in the record already; any other comes from the app server.
class SpellingDataLoaderProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "SpellingDataLoaderProxy";
  static constexpr std::size_t MOST_QUESTIONS = 10;

  explicit SpellingDataLoaderProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void loadData();

 private:
  void requestList();
  void takeQuestions(SpellingDataDecoder::Questions questions);
  void giveUp();
};

}  // namespace spelling
