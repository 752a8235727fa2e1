#pragma once

#include "common/tools/objects/AvatarThumbItemObject.h"
#include "shop/requests/LastingProxy.h"

namespace shop {

// Buys things. Each purchase waits for its own answer; until that is there, the same thing isn't bought
// again.
class ShopPurchaseProxy : public LastingProxy {
 public:
  static constexpr const char* NAME = "ShopPurchaseProxy";

  explicit ShopPurchaseProxy(std::string coreKey) : LastingProxy(NAME, std::move(coreKey)) {}

  void purchase(const stage::Ref<common::AvatarThumbItemObject>& item);

 private:
  void onBought(const common::AvatarThumbItemObject& item);

  std::set<std::string> underWay_;
};

}  // namespace shop
