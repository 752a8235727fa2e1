#pragma once

#include "common/records/requests/APIProxy.h"

namespace tasks {

// Fetches the exercises of a task, with the student's scores, into TaskModuleVO.
class TMExerciseProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "TMExerciseProxy";

  explicit TMExerciseProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void downloadExercises(const std::string& taskId);

 private:
  void read(const stage::Value& reply);
};

}  // namespace tasks
