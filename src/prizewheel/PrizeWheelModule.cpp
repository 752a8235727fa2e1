#include "prizewheel/PrizeWheelModule.h"

#include "prizewheel/PrizeWheelModuleFacade.h"
#include "prizewheel/PrizeWheelView.h"

namespace prizewheel {

void PrizeWheelModule::setupFacade() {
  startCore<PrizeWheelModuleFacade>(PrizeWheelModuleFacade::FACADE_KEY);
}

void PrizeWheelModule::startupDataProcessComplete() {
  QMModule::startupDataProcessComplete();
  createCurView(stage::make<PrizeWheelView>());
}

}  // namespace prizewheel
