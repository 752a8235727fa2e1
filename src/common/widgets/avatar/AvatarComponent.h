#pragma once

#include "common/widgets/avatar/AvatarAssembler.h"
#include "common/widgets/avatar/AvatarPoseComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace common {

// Draws the avatar: one picture for each item that it wears, in layers, all in the same pose. An
// AvatarManager owns it and sees to it that the pictures are there.
class AvatarComponent : public QMComponent {
 public:
  // The avatar stands there as it was asked for.
  static constexpr const char* AVATAR_UPDATE_COMPLETE = "AvatarComponent.AvatarUpdateComplete";
  static constexpr const char* MAIN = "AvatarComponent.main";
  static constexpr const char* SILHOUETTE = "AvatarComponent.silhouette";
  static constexpr const char* SHADOW = "AvatarComponent.shadow";
  // An avatar that has drawn more lets go of them all.
  static constexpr int MAX_SPRITE_RIPPER_FRAMES = 200;

  AvatarComponent() { isAnimated = true; }

  // The ripper holds silhouette and shadow. The silhouette stands in until the first drawing.
  void setupAvatarComponent(SpriteRipper* spriteRipper, double rescaleAmount = 1, bool showSilhouette = false,
                            bool showShadow = false);
  // The picture of each item is in DownloadedAssetsVO.
  void addAllItems(const AvatarItemMap& avatarItemObjsDict);

  // All avatars that cycle take their poses in turn.
  void startPoseCycle(double durationInMS = DEFAULT_POSE_TIME);
  void stopPoseCycle() { clearAllQMTimers(); }

 private:
  static constexpr double DEFAULT_POSE_TIME = 2000;

  void createSilhouette();
  void createShadow();
  void addItem(const AvatarMainItemObject& item);
  void cycleToNextPose();
  void prepareNextPose();
  bool isCycling() const { return loopTimer_ && loopTimer_->running(); }

  // Of the avatar's own; the view's goes on holding what it held.
  stage::Ref<SpriteRipper> mainItemsSpriteRipper_;
  double rescaleAmount_ = 1;
  std::string currentPoseName_;
  stage::Ref<AvatarSilhouetteComponent> silhouette_;
  stage::Ref<stage::Container> avatarHolder_;
  std::vector<stage::Ref<AvatarItemComponent>> itemComponentsAr_;
  stage::Ref<QMTimer> loopTimer_;
};

}  // namespace common
