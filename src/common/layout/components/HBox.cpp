#include "common/layout/components/HBox.h"

namespace common {

void HBox::resetVerticalAlign() {
  for (const auto& component : componentsAr) placeY(component, 0);
}

void HBox::alignCentreVertical() {
  for (const auto& component : componentsAr) placeY(component, height() / 2 - component->height() / 2);
}

}  // namespace common
