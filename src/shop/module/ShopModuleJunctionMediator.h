#pragma once

#include "common/frame/QMModuleJunctionMediator.h"
#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "shop/module/ShopModuleFacade.h"

namespace shop {

// The module's end of the pipes.
class ShopModuleJunctionMediator : public common::QMModuleJunctionMediator {
 public:
  static constexpr const char* NAME = "ShopModuleJunctionMediator";

  ShopModuleJunctionMediator()
      : QMModuleJunctionMediator(NAME, {common::PipeAwareModuleConsts::S2M_SEND_SHOP_STARTUP_DATA,
                                        ShopModuleFacade::STARTUP_DATA_RECEIVED,
                                        common::PipeAwareModuleConsts::M2S_EXIT_SHOP_MODULE}) {}
};

}  // namespace shop
