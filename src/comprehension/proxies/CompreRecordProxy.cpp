#include "comprehension/proxies/CompreRecordProxy.h"

#include "common/records/UserVO.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/records/requests/ExerciseRecordRequest.h"
#include "common/tools/consts/PopupConsts.h"
#include "comprehension/module/CompreModuleFacade.h"

namespace comprehension {

void CompreRecordProxy::sendRecord() {
  common::CompreModuleVO& exercise = common::CompreModuleVO::getInstance();
  const auto onRecorded = [this, &exercise](const common::APIRequest& reply) {
    exercise.exerciseRecord = reply.responseJSON();
    sendNotification(CompreModuleFacade::COMPRE_EXERCISE_RECORD_PROXY_COMPLETE);
  };
  send(stage::make<common::ExerciseRecordRequest>(common::UserVO::getInstance().id(), exercise.resourceID),
       {.onSuccess = {this, onRecorded},
        .error = common::QMError("Error Saving Exercise Record"),
        .popupText = common::PopupConsts::EXERCISE_RECORD_SEND_ERROR});
}

}  // namespace comprehension
