#pragma once

#include "common/records/requests/QMProxy.h"
#include "common/tools/QMAirbrake.h"

namespace common {

// Sends reported errors to the error service, with the trail of the latest notifications: ten, and from then
// on none until six hours have passed since the last. It stays as long as its core.
class ErrorReportSenderProxy : public QMProxy {
 public:
  static constexpr const char* NAME = "ErrorReportSenderProxy";
  static constexpr int MAX_ERRORS = 10;
  static constexpr double TOTAL_MILLISECONDS_OF_BLOCKOUT = 6 * 60 * 60 * 1000;

  explicit ErrorReportSenderProxy(std::string coreKey) : QMProxy(NAME, std::move(coreKey)) {}

  // {error, extraParams}
  void sendReport(const stage::Value& report);
  void dispose() override {}

 private:
  bool isAllowed();

  int numErrorsReported_ = 0;
  // ms since 1970
  double timeOfLastError_ = 0;
  // Of the latest report, since it tells who is signed in now.
  stage::Ref<QMAirbrake> airbrake_;
};

}  // namespace common
