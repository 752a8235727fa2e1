#include "common/tools/QMLogger.h"

#include <chrono>
#include <iostream>

#include "common/tools/CallSite.h"
#include "common/tools/SecretTool.h"
#include "stage/events/ErrorHook.h"
#include "stage/time/Clock.h"
#include "stage/values/Dates.h"
#include "stage/values/Json.h"

namespace common {

namespace {

QMLogger::ErrorReport sendErrorReport;

std::int64_t now() {
  if (stage::Clock::exists()) return stage::Clock::instance().wallTime();
  const auto time = std::chrono::system_clock::now().time_since_epoch();
  return std::chrono::duration_cast<std::chrono::milliseconds>(time).count();
}

std::string lead(const QMLogger::Place& place) {
  const CallSite site(place);
  return stage::dates::timestamp(now()) + " [" + site.className + " - " + site.functionName +
         "() : " + std::to_string(site.line) + "] -  ";
}

void write(const char* tag, std::string_view message, bool verbose, const QMLogger::Place& place) {
  std::clog << (verbose ? lead(place) : "") + tag + " " + SecretTool::maskedText(message) + "\n"
            << std::flush;
}

}  // namespace

void QMLogger::info(std::string_view message, bool verbose, Place place) {
  write(INFO, message, verbose, place);
}

void QMLogger::debug(std::string_view message, bool verbose, Place place) {
  write(DEBUG, message, verbose, place);
}

void QMLogger::warning(std::string_view message, bool verbose, Place place) {
  write(WARNING, message, verbose, place);
}

void QMLogger::important(std::string_view message, bool verbose, Place place) {
  write(IMPORTANT, message, verbose, place);
}

void QMLogger::object(const stage::Value& value, bool verbose, Place place) {
  write(OBJECT, stage::json::write(SecretTool::masked(value)), verbose, place);
}

void QMLogger::event(const stage::Event& event, bool verbose, Place place) {
  write(EVENT, event.type(), verbose, place);
}

void QMLogger::bigBreak() { debug(std::string(124, '-'), false); }

void QMLogger::smallBreak(Place place) { debug("---", true, place); }

void QMLogger::error(const QMError& error, const stage::Value& extraParams) {
  if (sendErrorReport)
    sendErrorReport(error, extraParams);
  else
    warning("Can't the send error report. The callback has not been set!", true, error.where);
}

void QMLogger::setSendErrorReportCallback(const ErrorReport& callback) {
  if (sendErrorReport) return warning("_sendErrorReportCallback has already been set!");
  sendErrorReport = callback;
  stage::setErrorHook([](const std::string& text) { error(QMError(text)); });
}

}  // namespace common
