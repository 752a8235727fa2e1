#include "prizewheel/module/PrizeWheelModule.h"

#include "prizewheel/module/PrizeWheelModuleFacade.h"
#include "prizewheel/module/PrizeWheelView.h"

namespace prizewheel {

void PrizeWheelModule::setupFacade() {
  startCore<PrizeWheelModuleFacade>(PrizeWheelModuleFacade::FACADE_KEY);
}

void PrizeWheelModule::startupDataProcessComplete() {
  QMModule::startupDataProcessComplete();
  createCurView(stage::make<PrizeWheelView>());
}

}  // namespace prizewheel
