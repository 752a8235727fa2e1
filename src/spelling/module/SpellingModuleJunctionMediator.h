#pragma once

#include "common/core/ExerciseJunctionMediator.h"

namespace spelling {

class SpellingModuleJunctionMediator : public common::ExerciseJunctionMediator {
 public:
  SpellingModuleJunctionMediator();
};

}  // namespace spelling
