#pragma once

#include "common/records/requests/QMProxy.h"

namespace comprehension {

// Hands the result of the whole exercise to the sender of accomplishments.
class CompreReportSenderProxy : public common::QMProxy {
 public:
  static constexpr const char* NAME = "ExerciseReportSenderProxy";

  explicit CompreReportSenderProxy(std::string coreKey) : QMProxy(NAME, std::move(coreKey)) {}

  void sendReport();
};

}  // namespace comprehension
