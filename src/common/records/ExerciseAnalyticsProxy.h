#pragma once

#include "common/records/requests/APIProxy.h"
#include "common/tools/objects/ExerciseAnalyticsEvent.h"

namespace common {

// Tells the app server how exercises are used. The student never hears of a failure.
class ExerciseAnalyticsProxy : public APIProxy {
 public:
  static constexpr const char* NAME = "ExerciseAnalyticsProxy";

  explicit ExerciseAnalyticsProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void send(const ExerciseAnalyticsEvent& event);

 protected:
  void handleNoInternetConnection() override;
};

}  // namespace common
