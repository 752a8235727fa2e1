#pragma once

#include "common/widgets/buttons/ButtonComponent.h"

namespace customspelling {

// A row of dots, one for each slide. The dot of the present slide is locked.
class CSNavDotsComponent : public common::QMComponent {
 public:
  // A CustomEvent with the dot's index.
  static constexpr const char* NAV_DOT_SELECTED = "CSNavDotsComponent.NavDotSelected";

  // Sizes are in design units.
  void setupCSNavDotsComponent(common::SpriteRipper* spriteRipper, int numOfDots, double spacing,
                               double maxWidth);
  void lockDot(int index);

 private:
  void onClick(stage::Event& event);

  std::vector<stage::Ref<common::ButtonComponent>> dots_;
};

}  // namespace customspelling
