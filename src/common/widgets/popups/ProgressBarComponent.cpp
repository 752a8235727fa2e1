#include "common/widgets/popups/ProgressBarComponent.h"

#include "common/tools/QMLogger.h"

namespace common {

void ProgressBarComponent::updateProgressBar(double percent) {
  if (percent > 1) QMLogger::warning("Progress bar percent must be a number between 0-1 NOT 1-100");
  if (!(percent > 0)) percent = 0;
  setCurAnimFrame(static_cast<int>(std::min(percent, 1.0) * (getTotalFrames() - 1)));
}

}  // namespace common
