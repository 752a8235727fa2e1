#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "common/tools/Singleton.h"

namespace common {

// The trail that error reports carry: the names of the latest notifications and pipe messages of all cores.
class NotificationStackTraceVO : public Singleton<NotificationStackTraceVO> {
 public:
  static constexpr std::size_t MAX_NOTIFICATIONS = 30;

  explicit NotificationStackTraceVO(Token) {}

  void addNotification(std::string_view name) {
    if (names_.size() >= MAX_NOTIFICATIONS) names_.erase(names_.begin());
    names_.emplace_back(name);
  }
  // The oldest first.
  const std::vector<std::string>& getLatest() const { return names_; }

 private:
  std::vector<std::string> names_;
};

}  // namespace common
