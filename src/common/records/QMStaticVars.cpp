#include "common/records/QMStaticVars.h"

#include <cmath>

#include "common/tools/QMLogger.h"

namespace common {

double QMStaticVars::scaleAmount() {
  const double scale = getInstance().scaleAmount_;
  return scale == 0 || std::isnan(scale) ? SCALE_AMOUNT_DEFAULT : scale;
}

void QMStaticVars::setScaleAmount(double scaleAmount) {
  double& scale = getInstance().scaleAmount_;
  if (scale != 0 && !std::isnan(scale))
    QMLogger::warning("Static variable scaleAmount has already been set, current value of " +
                      stage::numberText(scale) + " overwriting with new value " +
                      stage::numberText(scaleAmount));
  scale = scaleAmount;
}

}  // namespace common
