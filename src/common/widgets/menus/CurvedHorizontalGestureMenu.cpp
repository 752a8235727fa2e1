#include "common/widgets/menus/CurvedHorizontalGestureMenu.h"

#include <cmath>

namespace common {

namespace {

double unscaledWidth(QMComponent& item) {
  const double scale = item.scaleX();
  item.setScale(1);
  const double width = item.width();
  item.setScale(scale);
  return width;
}

}  // namespace

CurvedHorizontalGestureMenu::CurvedHorizontalGestureMenu(double maskWidth, double maskHeight, double margin,
                                                         int maxItems)
    : HorizontalGestureMenu(maskWidth, maskHeight, margin, maxItems) {
  setLockOrientation(LOCK_CENTRE);
}

void CurvedHorizontalGestureMenu::setCurveCoeff(double curveCoeff) {
  curveCoeff_ = curveCoeff;
  curve();
}

void CurvedHorizontalGestureMenu::setScaleCoeff(double scaleCoeff) {
  scaleCoeff_ = scaleCoeff;
  curve();
}

void CurvedHorizontalGestureMenu::curve() {
  const auto visible = determineVisibleSet();
  if (!visible) return;
  double next = padding().x;
  for (int i = 0; i < numItems(); ++i) {
    QMComponent& item = *items()[i];
    // Where it stands in the window: 0 at the left edge, 1 at the right one.
    const double place = (itemLayer().x() + item.x()) / maskWidth();
    const bool isVisible = i >= visible->startIndex && i <= visible->endIndex + 1;
    const double scale = isVisible ? 1 + scaleCoeff_ * (1 - std::abs(2 * place - 1)) : 1;
    item.setScale(scale);
    item.setPlace(next, isVisible ? curveCoeff_ * place * (1 - place) : padding().y);
    next += unscaledWidth(item) * scale + margin();
  }
}

double CurvedHorizontalGestureMenu::layerExtent() const {
  double extent = -margin();
  for (const auto& item : items()) extent += unscaledWidth(*item) + margin();
  return extent + maskWidth() * scaleCoeff_ / 2;
}

}  // namespace common
