#pragma once

#include "common/records/requests/FreeLearningMenuRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

// The children of a node of the learning menu: folders or, for a leaf, exercises.
class FreeLearningMenuDataRequest : public FreeLearningMenuRequest {
 public:
  FreeLearningMenuDataRequest(const std::string& nodeID, bool isLeaf, const std::string& subjectMenuKey)
      : FreeLearningMenuRequest(isLeaf ? QMRequestConsts::getAPP1_EXERCISE_DATA(nodeID)
                                       : QMRequestConsts::getAPP1_FOLDER_DATA(nodeID),
                                subjectMenuKey) {}
};

}  // namespace common
