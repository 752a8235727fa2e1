#pragma once

#include "common/widgets/odometer/OdometerObject.h"
#include "common/widgets/text/FteTextComponent.h"

namespace common {

// The comma between two groups of digits of an odometer.
class CommaComponent : public QMComponent {
 public:
  void setupCommaComponent(const OdometerObject& config) {
    const auto comma = stage::make<FteTextComponent>();
    comma->createTextFromString(",", config.text);
    comma->setPlace(config.unscaledCommaXDelta * scaleAmount(), config.unscaledCommaYDelta * scaleAmount());
    addComponent(comma);
  }
};

}  // namespace common
