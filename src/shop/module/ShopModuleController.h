#pragma once

#include "common/frame/commands/QMController.h"

namespace shop {

// Sends the shop's requests to the server.
class ShopModuleController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace shop
