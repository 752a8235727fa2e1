/*
 * Limits and sends error reports. sendReport() asks isAllowed(), counts the report and notes its
 * time, then gathers the extra parameters and the notification trail and hands them to a newly
 * made QMAirbrake together with the session and the environment.
 */
#include "common/records/ErrorReportSenderProxy.h"

#include "common/records/AirbrakeVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/NotificationStackTraceVO.h"
#include "common/records/UserVO.h"
#include "common/tools/DateTool.h"
#include "common/tools/NumberDigitFormatter.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "stage/device/Device.h"
#include "stage/time/Clock.h"

namespace common {

namespace {

stage::Value environment() {
  stage::Value environment = FlashVarsVO::getInstance().getEnvironment();
  environment.set("Current Server", QMRequestConsts::QM_CURRENT_SERVER);
  environment.set("Quartz Server", QMRequestConsts::QUARTZ_CURRENT_SERVER);
  environment.set("Current Asset Bucket", QMRequestConsts::QM_CURRENT_ASSET_BUCKET);
  environment.set("Capabilities", stage::Device::instance().capabilities());
  return environment;
}

// The newest has the number 000.
void addTrail(stage::Value& params) {
  // For the names A, B, C in that order, C gets 000, B 001 and A 002.
  const std::vector<std::string>& names = NotificationStackTraceVO::getInstance().getLatest();
  for (std::size_t age = 0; age < names.size(); ++age)
    params.set("_notification(" + NumberDigitFormatter::formatNumberToHundreds(age) + ")",
               names[names.size() - 1 - age]);
}

}  // namespace

void ErrorReportSenderProxy::sendReport(const stage::Value& report) {
  if (!isAllowed()) return QMLogger::debug("You have already sent too many errors");
  ++numErrorsReported_;
  // Set only for reports that go out, so refused ones don't prolong the pause.
  timeOfLastError_ = stage::Clock::instance().wallTime();

  stage::Value params = stage::Value::record();
  // Functions are turned into their text; other values pass unchanged.
  for (const auto& [name, value] : report.get("extraParams").members())
    params.set(name, value.kind() == stage::Value::Kind::FUNCTION ? value.toText() : value);
  // Comes after the extra parameters, so the trail wins where names are equal.
  addTrail(params);
  airbrake_ =
      stage::make<QMAirbrake>(AirbrakeVO::service, FlashVarsVO::getInstance().appVersionNum(),
                              AirbrakeVO::environment(), UserVO::getInstance().getSession(), environment());
  airbrake_->sendError(report.get("error"), params);
}

bool ErrorReportSenderProxy::isAllowed() {
  // The count starts again only once it has reached ten and the pause is over; quiet hours before
  // that don't lower it. If the tenth goes out at noon, the next can go at about six in the
  // evening.
  if (numErrorsReported_ < MAX_ERRORS) return true;
  if (DateTool::isRecent(timeOfLastError_, TOTAL_MILLISECONDS_OF_BLOCKOUT)) return false;
  numErrorsReported_ = 0;
  return true;
}

}  // namespace common
