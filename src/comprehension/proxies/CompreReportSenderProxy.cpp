#include "comprehension/proxies/CompreReportSenderProxy.h"

#include "common/consts/AccomplishmentConsts.h"
#include "common/questions/CompreModuleVO.h"
#include "common/specialmodel/AccomplishmentVO.h"
#include "common/specialmodel/SharedMasterExerciseVO.h"

namespace comprehension {

void CompreReportSenderProxy::sendReport() {
  const auto& exercise = common::CompreModuleVO::getInstance();
  common::AccomplishmentVO::getInstance().addExerciseResultAccomplishment(
      exercise.correctCount(), exercise.outOf(), exercise.totalSeconds(), exercise.generateReportStr());
  sendAccomplishmentEvent(common::SharedMasterExerciseVO::getInstance().exercise_key,
                          common::AccomplishmentConsts::TYPE_EXERCISE);
  dispose();
}

}  // namespace comprehension
