#pragma once

#include "common/records/requests/APIProxy.h"

namespace shop {

// Fills ShopModuleVO with the things that the student may buy or owns.
class ShopMerchandiseProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "ShopMerchandiseProxy";

  explicit ShopMerchandiseProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  // As in ShopModuleFacade::LOAD_MERCHANDISE_INFO.
  void load(const stage::Value& wish);

 private:
  void read(const stage::Value& reply, bool requiredForRandomiser);
};

}  // namespace shop
