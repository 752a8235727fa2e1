#pragma once

#include "common/records/questions/QuestionObject.h"
#include "common/records/requests/APIProxy.h"

namespace comprehension {

// Has the question server mark what was answered. One proxy serves the whole exercise.
class QuestionMarkProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "QuestionMarkProxy";

  explicit QuestionMarkProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  // Every question that is ready. Its state is then right or wrong.
  void markQuestion();

 protected:
  void onAllAnswered() override {}

 private:
  void sendAnswers(const stage::Ref<common::QuestionObject>& question, int seconds);
  void onMarked(common::QuestionObject& question, const common::APIRequest& reply);
};

}  // namespace comprehension
