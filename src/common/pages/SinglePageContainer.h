#pragma once

#include "common/pages/PagesContainerBase.h"

namespace common {

// Shows its first page as soon as it is added, and changes pages at once.
class SinglePageContainer : public PagesContainerBase {
 public:
  void addPage(QMComponent* page) override;

 protected:
  void transitionToPage(int index) override;
};

}  // namespace common
