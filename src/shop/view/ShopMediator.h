#pragma once

#include "common/frame/LockingMediator.h"

namespace shop {

// Turns the shop's wishes into requests and their answers into calls of the screen. It sees to it that the
// thumbnails are in memory before the screen shows them.
class ShopMediator : public common::LockingMediator {
 public:
  static constexpr const char* NAME = "ShopMediator";

  explicit ShopMediator(common::QMView* view);

  void onRegister() override;

 private:
  void onMerchandise(const stage::Value& wish);
  void loadThumbnails();
  // Whether the screen still waits for what that lock asked for.
  bool isAwaited(int lockNumber) const;

  // The lock that the thumbnails are for.
  int thumbnailsLock_ = 0;
};

}  // namespace shop
