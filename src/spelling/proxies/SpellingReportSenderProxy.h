#pragma once

#include "common/records/requests/QMProxy.h"

namespace spelling {

// Hands the result of the exercise to whoever saves it: the senders of accomplishments, or of scores of the
// student's own lists.
class SpellingReportSenderProxy : public common::QMProxy {
 public:
  static constexpr const char* NAME = "OLDExerciseReportSenderProxy";

  explicit SpellingReportSenderProxy(std::string coreKey) : QMProxy(NAME, std::move(coreKey)) {}

  void sendReport();
};

}  // namespace spelling
