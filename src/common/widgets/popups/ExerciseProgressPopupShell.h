#pragma once

#include "common/widgets/popups/ProgressPopupShell.h"

namespace common {

// Stands while an exercise loads.
class ExerciseProgressPopupShell : public ProgressPopupShell {
 protected:
  const char* loadingLabelAsset() const override { return "LoadingExerciseLabel"; }
};

}  // namespace common
