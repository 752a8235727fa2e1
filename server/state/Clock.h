#pragma once

#include <chrono>
#include <cstdint>
#include <ctime>
#include <string>

// Since 1970.
inline std::int64_t secondsNow() {
  return std::chrono::duration_cast<std::chrono::seconds>(std::chrono::system_clock::now().time_since_epoch())
      .count();
}

// When this day began, where the school stands.
inline std::int64_t startOfToday() {
  const std::time_t now = secondsNow();
  std::tm day{};
  localtime_r(&now, &day);
  day.tm_hour = day.tm_min = day.tm_sec = 0;
  day.tm_isdst = -1;
  return std::mktime(&day);
}

// "2026-03-01T09:00:00Z": sorted as texts, such times are in order.
inline std::string timeText(std::time_t seconds) {
  char text[32];
  std::tm time{};
  std::strftime(text, sizeof text, "%Y-%m-%dT%H:%M:%SZ", gmtime_r(&seconds, &time));
  return text;
}

// "01/03/2026", where the school stands.
inline std::string dayText(std::time_t seconds) {
  char text[32];
  std::tm time{};
  std::strftime(text, sizeof text, "%d/%m/%Y", localtime_r(&seconds, &time));
  return text;
}
