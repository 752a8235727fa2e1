/*
 * Builds one sequence per pose name at set-up and afterwards swaps the picture to the sequence
 * that a caller names. setupPoses() must come first: it fills the map that the other two methods
 * search, and sets the error text for unknown names.
 */
#include "common/widgets/avatar/AvatarPoseComponent.h"

#include "common/tools/QMLogger.h"
#include "common/tools/consts/AvatarConsts.h"

namespace common {

void AvatarPoseComponent::setupPoses(SpriteRipper* spriteRipper, std::string_view sequenceName,
                                     std::string_view firstPose, const char* unknownPoseError) {
  unknownPoseError_ = unknownPoseError;
  setupMe(spriteRipper);
  for (const char* pose : AvatarConsts::FRAME_NAMES_AR)
    poses_[pose] = createSequenceArray(std::string(sequenceName) + "_" + pose);
  showFrame(firstPose);
}

void AvatarPoseComponent::showFrame(std::string_view frameName) {
  const auto pose = poses_.find(frameName);
  // An unknown name is logged and leaves the present picture as it is.
  if (pose == poses_.end())
    return QMLogger::error(QMError(unknownPoseError_), stage::Record{{"avatarFrameName", frameName}});
  switchToNewState(pose->second, {this, &AvatarPoseComponent::defaultFrozenStateFunc});
  pose->second.empty() ? replaceBitmapData(nullptr) : updateSkin();
}

void AvatarPoseComponent::prepareFrame(std::string_view frameName) {
  const auto pose = poses_.find(frameName);
  if (pose != poses_.end() && !pose->second.empty())
    spriteRipper()->getFrameBitmapDataByIndex(pose->second.front().frameIndex);
}

}  // namespace common
