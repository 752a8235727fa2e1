#include "comprehension/proxies/CompreReportSenderProxy.h"

#include "common/records/AccomplishmentVO.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/tools/consts/AccomplishmentConsts.h"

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
