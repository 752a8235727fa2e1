#pragma once

#include "common/widgets/popups/ProgressPopupShell.h"

namespace common {

// A glider flies while a book loads.
class BooksProgressPopup : public ProgressPopupShell {
 public:
  BooksProgressPopup() : ProgressPopupShell(false) {}

 protected:
  void createComponents() override {
    ProgressPopupShell::createComponents();
    createAnimatedSprite("GliderLoop", art("BooksProgressAnim"), 326, 90);
  }
  double untranslatedLoadingLabelYPos() const override { return 221; }
};

}  // namespace common
