#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace spelling {

// A still picture of the background that rises steadily. From the top it comes back to the bottom of its
// area, at another place and as another picture of its sequence.
class RisingSpriteComponent : public common::AnimatedSpriteComponent {
 public:
  // It begins anywhere in the area, and rises by so many design units a frame.
  void setupRisingSprite(common::SpriteRipper* spriteRipper, std::string_view sequenceName,
                         const stage::Point& area, double speed);
  void moveLoop() override;

 protected:
  virtual std::size_t choosePicture() const;

 private:
  void begin(double y);

  stage::Point area_;
  double speed_ = 0;
};

// A cloud. Its sequence holds three shapes, each in all sizes, the large one first.
class SpellingCloudSpriteComponent : public RisingSpriteComponent {
 public:
  static constexpr const char* CLOUD_DEFAULT = "CloudAsset_Default";
  enum Size { LARGE, MEDIUM, SMALL };

  // The nearer, the larger and faster.
  void setupCloudSprite(common::SpriteRipper* spriteRipper, Size size, const stage::Point& area);

 protected:
  std::size_t choosePicture() const override;

 private:
  Size size_ = LARGE;
};

}  // namespace spelling
