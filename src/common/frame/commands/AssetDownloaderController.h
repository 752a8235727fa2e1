#pragma once

#include "common/frame/commands/QMController.h"

namespace common {

// Files are to be brought into memory.
class AssetDownloaderController : public QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace common
