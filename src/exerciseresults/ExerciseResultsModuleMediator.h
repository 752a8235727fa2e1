#pragma once

#include "common/frame/QMModuleMediator.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "exerciseresults/ExerciseResultsMediator.h"
#include "exerciseresults/ExerciseResultsModule.h"
#include "exerciseresults/ExerciseResultsModuleFacade.h"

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
