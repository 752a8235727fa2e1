#pragma once

#include "common/frame/QMModuleMediator.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "shop/module/ShopModule.h"
#include "shop/module/ShopModuleFacade.h"
#include "shop/view/ShopMediator.h"

namespace shop {

class ShopModuleMediator : public common::QMModuleMediator {
 public:
  static constexpr const char* NAME = "ShopModuleMediator";

  explicit ShopModuleMediator(const stage::Ref<ShopModule>& module)
      : QMModuleMediator(NAME, module, ShopModuleFacade::STARTUP_DATA_RECEIVED) {
    onOk(common::PopupConsts::SHOP_MERCHANDISE_LOAD_ERROR,
         [this] { sendNotification(ShopModuleFacade::EXIT_MODULE); });
  }

 protected:
  std::vector<Screen> screens() const override {
    return {screen<ShopMediator>(common::ViewNamesConsts::SHOP_VIEW)};
  }
};

}  // namespace shop
