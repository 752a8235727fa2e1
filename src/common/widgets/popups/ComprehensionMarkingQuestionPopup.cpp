#include "common/widgets/popups/ComprehensionMarkingQuestionPopup.h"

namespace common {

void ComprehensionMarkingQuestionPopup::buildStage() {
  PopupShell::buildStage();
  centreMC(createAnimatedSprite("frostySpinner", art("MarkingQuestionSpinner")));
}

}  // namespace common
