/*
 * Passes the share popup's events on as notifications and asks for the stored addresses when it is
 * registered.
 */
#pragma once

#include "common/frame/QMMediator.h"

namespace customspelling {

class CSShareResultsPopupMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "CSShareResultsPopupMediator";

  explicit CSShareResultsPopupMediator(common::QMView* popup);

  void onRegister() override;
};

}  // namespace customspelling
