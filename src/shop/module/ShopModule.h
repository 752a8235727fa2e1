#pragma once

#include "common/frame/QMModule.h"

namespace shop {

// The avatar's shop: the student tries clothes on, and buys them with earned credits.
class ShopModule : public common::QMModule {
 public:
  static constexpr const char* NAME = "ShopModule";

  ShopModule() : QMModule(NAME) {}

  void startupDataProcessComplete() override;

 protected:
  void setupFacade() override;
};

}  // namespace shop
