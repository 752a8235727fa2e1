/*
 * Adds a looping walk animation to the shared progress popup, after that popup has created its own
 * components.
 */
#pragma once

#include "common/widgets/popups/ExerciseProgressPopupShell.h"

namespace comprehension {

// Sleightail walks while the exercise loads.
class ComprehensionProgressPopup : public common::ExerciseProgressPopupShell {
 protected:
  void createComponents() override {
    ExerciseProgressPopupShell::createComponents();
    createAnimatedSprite("SleightailWalkLoop", art("CompreProgressSleightail"), 326, 90);
  }
};

}  // namespace comprehension
