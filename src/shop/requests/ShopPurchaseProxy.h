#pragma once

#include "common/records/requests/APIProxy.h"
#include "common/tools/objects/AvatarThumbItemObject.h"

namespace shop {

// Buys things. Each purchase waits for its own answer; until that is there, the same thing isn't bought
// again.
class ShopPurchaseProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "ShopPurchaseProxy";

  explicit ShopPurchaseProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void purchase(const stage::Ref<common::AvatarThumbItemObject>& item);

 private:
  void onBought(const common::AvatarThumbItemObject& item);

  std::set<std::string> underWay_;
};

}  // namespace shop
