#pragma once

#include "common/core/ExerciseJunctionMediator.h"

namespace comprehension {

class CompreModuleJunctionMediator : public common::ExerciseJunctionMediator {
 public:
  CompreModuleJunctionMediator();
};

}  // namespace comprehension
