#pragma once

#include "common/records/UserVO.h"
#include "common/records/requests/FreeLearningMenuRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// The student's scores in the children of a node of the learning menu. Status 202: they are being worked out.
class FreeLearningMenuScoresRequest : public FreeLearningMenuRequest {
 public:
  FreeLearningMenuScoresRequest(const std::string& nodeID, bool isLeaf, const std::string& subjectMenuKey)
      : FreeLearningMenuRequest(address(nodeID, isLeaf, UserVO::getInstance().id()), subjectMenuKey) {}

 private:
  static std::string address(const std::string& nodeID, bool isLeaf, int userID) {
    return isLeaf ? QMRequestConsts::getAPP1_EXERCISE_SCORES(nodeID, userID)
                  : QMRequestConsts::getAPP1_FOLDER_SCORES(nodeID, userID);
  }
};

}  // namespace common
