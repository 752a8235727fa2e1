#include "shop/module/ShopModule.h"

#include "shop/module/ShopModuleFacade.h"
#include "shop/view/ShopView.h"

namespace shop {

void ShopModule::setupFacade() { startCore<ShopModuleFacade>(ShopModuleFacade::FACADE_KEY); }

void ShopModule::startupDataProcessComplete() {
  QMModule::startupDataProcessComplete();
  createCurView(stage::make<ShopView>());
}

}  // namespace shop
