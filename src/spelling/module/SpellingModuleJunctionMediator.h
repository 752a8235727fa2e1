/*
 * Sets up the common exercise junction for the spelling module's own messages.
 */
#pragma once

#include "common/frame/ExerciseJunctionMediator.h"

namespace spelling {

class SpellingModuleJunctionMediator : public common::ExerciseJunctionMediator {
 public:
  SpellingModuleJunctionMediator();
};

}  // namespace spelling
