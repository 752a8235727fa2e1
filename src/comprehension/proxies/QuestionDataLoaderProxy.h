#pragma once

#include "common/records/requests/APIProxy.h"

namespace comprehension {

// Fetches the exercise from the question server and puts it into CompreModuleVO. Alone, a reading text or a
// single question is an exercise too.
class QuestionDataLoaderProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "QuestionDataLoaderProxy";

  explicit QuestionDataLoaderProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void loadQuestionData();

 private:
  void onLoaded(const common::APIRequest& reply);
};

}  // namespace comprehension
