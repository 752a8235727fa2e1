#pragma once

#include "common/consts/ViewNamesConsts.h"
#include "common/core/QMModuleMediator.h"
#include "exerciseresults/module/ExerciseResultsMediator.h"
#include "exerciseresults/module/ExerciseResultsModule.h"
#include "exerciseresults/module/ExerciseResultsModuleFacade.h"

namespace exerciseresults {

class ExerciseResultsModuleMediator : public common::QMModuleMediator {
 public:
  static constexpr const char* NAME = "ExerciseResultsModuleMediator";

  explicit ExerciseResultsModuleMediator(const stage::Ref<ExerciseResultsModule>& module)
      : QMModuleMediator(NAME, module, ExerciseResultsModuleFacade::STARTUP_DATA_RECEIVED) {}

 protected:
  std::vector<Screen> screens() const override {
    return {screen<ExerciseResultsMediator>(common::ViewNamesConsts::EXERCISE_RESULTS_VIEW)};
  }
};

}  // namespace exerciseresults
