#pragma once

#include "common/widgets/popups/ExerciseProgressPopupShell.h"

namespace common {

// Treasure falls into a chest while a spelling exercise loads.
class SpellingProgressPopup : public ExerciseProgressPopupShell {
 protected:
  void createComponents() override;
};

}  // namespace common
