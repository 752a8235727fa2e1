#include "common/tools/elements/ElementState.h"

#include "common/tools/QMLogger.h"

namespace common {

void ElementState::set(std::string_view state) {
  using Names = ExerciseElementConstants;
  for (const char* known :
       {Names::STATE_DEFAULT, Names::STATE_READY, Names::STATE_CORRECT, Names::STATE_WRONG}) {
    if (state != known) continue;
    state_ = state;
    return;
  }
  QMLogger::error(QMError(std::string("Tried to set a ") + holder_ + " to an invalid state"),
                  stage::Record{{"state", state}});
}

}  // namespace common
