#pragma once

#include "common/records/NotificationStackTraceVO.h"
#include "mvc/Notifier.h"

namespace common {

// A mediator, proxy or command whose notifications are noted in the trail of error reports.
template <class Base>
class Recorded : public Base {
 public:
  using Base::Base;

  void sendNotification(std::string_view name, const stage::Value& body = {},
                        std::string_view type = {}) override {
    NotificationStackTraceVO::getInstance().addNotification(name);
    Base::sendNotification(name, body, type);
  }
};

}  // namespace common
