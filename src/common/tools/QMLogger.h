#pragma once

#include <source_location>
#include <string_view>

#include "common/tools/QMError.h"
#include "stage/events/Callback.h"
#include "stage/events/Event.h"

namespace common {

// Writes every line of diagnosis, and takes every error. Verbose lines begin with the time in UTC and the
// caller. Secrets never reach a line.
struct QMLogger {
  using Place = std::source_location;
  using ErrorReport = stage::Callback<const QMError&, const stage::Value&>;

  static constexpr const char* WARNING = "WARN";
  static constexpr const char* INFO = "INFO";
  static constexpr const char* DEBUG = "DEBUG";
  static constexpr const char* IMPORTANT = "IMPORTANT";
  static constexpr const char* OBJECT = "OBJ";
  static constexpr const char* EVENT = "EVENT";

  static void info(std::string_view message, bool verbose = true, Place place = Place::current());
  static void debug(std::string_view message, bool verbose = true, Place place = Place::current());
  static void warning(std::string_view message, bool verbose = true, Place place = Place::current());
  static void important(std::string_view message, bool verbose = true, Place place = Place::current());
  // The value as JSON.
  static void object(const stage::Value& value, bool verbose = false, Place place = Place::current());
  static void event(const stage::Event& event, bool verbose = false, Place place = Place::current());
  static void bigBreak();
  static void smallBreak(Place place = Place::current());

  // Writes nothing, but hands the error and its extra values to the callback that reports errors.
  static void error(const QMError& error, const stage::Value& extraParams = {});
  // The first callback stays as long as its owner lives. What the runtime catches goes to it as well.
  static void setSendErrorReportCallback(const ErrorReport& callback);
};

}  // namespace common
