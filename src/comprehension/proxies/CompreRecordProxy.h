#pragma once

#include "common/records/requests/APIProxy.h"

namespace comprehension {

// Has the question server open its record of this attempt.
class CompreRecordProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "ExerciseRecordProxy";

  explicit CompreRecordProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void sendRecord();
};

}  // namespace comprehension
