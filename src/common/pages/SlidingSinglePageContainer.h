#pragma once

#include "common/pages/SinglePageContainer.h"

namespace common {

// The old page slides out sideways while the new one slides in. It ends at its last page and at its first.
class SlidingSinglePageContainer : public SinglePageContainer {
 public:
  void nextPage() override;
  void prevPage() override;

 protected:
  void transitionToPage(int index) override;

 private:
  void slide(QMComponent* page, double to, const stage::Tween::Handler& then);
};

}  // namespace common
