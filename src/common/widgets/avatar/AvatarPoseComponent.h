#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace common {

// What shows one of the avatar's five poses, out of the sequences T_waving, T_book and so on of its ripper.
// It never moves by itself.
class AvatarPoseComponent : public AnimatedSpriteComponent {
 public:
  // One of AvatarConsts::FRAME_NAMES_AR. A picture without that pose shows nothing in it.
  void showFrame(std::string_view frameName);
  // So that the pose is drawn by the time it is shown.
  void prepareFrame(std::string_view frameName);

 protected:
  AvatarPoseComponent() { isAnimated = false; }

  void setupPoses(SpriteRipper* spriteRipper, std::string_view sequenceName, std::string_view firstPose,
                  const char* unknownPoseError);

 private:
  std::map<std::string, Sequence, std::less<>> poses_;
  const char* unknownPoseError_ = nullptr;
};

// One thing that the avatar wears.
class AvatarItemComponent : public AvatarPoseComponent {
 public:
  void setupAvatarItemComponent(SpriteRipper* spriteRipper, std::string_view sequenceName,
                                std::string_view firstPose) {
    setupPoses(spriteRipper, sequenceName, firstPose, "Avatar FrameName Not Found");
  }
};

// Stands in the avatar's place until it is there.
class AvatarSilhouetteComponent : public AvatarPoseComponent {
 public:
  void setupAvatarSilhouetteComponent(SpriteRipper* spriteRipper, std::string_view sequenceName,
                                      std::string_view firstPose) {
    setupPoses(spriteRipper, sequenceName, firstPose, "Silhouette FrameName Not Found");
  }
};

}  // namespace common
