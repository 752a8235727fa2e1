#pragma once

#include "common/widgets/popups/PopupShell.h"

namespace common {

// Nothing but a turning picture over the dark cover, while an answer is marked. Its module shows and hides
// it.
class ComprehensionMarkingQuestionPopup : public PopupShell {
 protected:
  void buildStage() override;
  void createBacking(stage::LibraryClass*) override {}
};

}  // namespace common
