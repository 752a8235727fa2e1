#include "common/layout/components/VBox.h"

namespace common {

void VBox::resetHorizontalAlign() {
  for (const auto& component : componentsAr) placeX(component, 0);
}

void VBox::alignRight() {
  for (const auto& component : componentsAr) placeX(component, width() - component->width());
}

void VBox::alignCentreHorizontal() {
  for (const auto& component : componentsAr) placeX(component, width() / 2 - component->width() / 2);
}

void VBox::alignBottom() {
  double bottom = height();
  for (auto it = componentsAr.rbegin(); it != componentsAr.rend(); ++it) {
    placeY(*it, bottom - (*it)->height());
    bottom -= (*it)->height() + scaledSpacing();
  }
}

}  // namespace common
