/*
 * Declares the exercise module's junction mediator, which adds only a constructor to the shared
 * one.
 */
#pragma once

#include "common/frame/ExerciseJunctionMediator.h"

namespace comprehension {

class CompreModuleJunctionMediator : public common::ExerciseJunctionMediator {
 public:
  CompreModuleJunctionMediator();
};

}  // namespace comprehension
