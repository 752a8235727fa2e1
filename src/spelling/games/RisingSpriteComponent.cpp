/*
 * Lets still pictures rise frame by frame and sends them back to the bottom once they have left
 * the top. begin() serves both the first placing, at a random height, and each return. Clouds
 * replace the choice of picture, so that a cloud keeps its size while its shape changes.
 */
#include "spelling/games/RisingSpriteComponent.h"

#include "common/tools/MathTools.h"

namespace spelling {

using common::MathTools;

namespace {

constexpr int SIZES_OF_CLOUDS = 3;
constexpr int SHAPES_OF_CLOUDS = 3;

}  // namespace

void RisingSpriteComponent::setupRisingSprite(common::SpriteRipper* spriteRipper,
                                              std::string_view sequenceName, const stage::Point& area,
                                              double speed) {
  setupAnimatedSpriteComponent(spriteRipper, sequenceName);
  freezeAnim();
  area_ = area;
  speed_ = speed;
  begin(MathTools::randomNumber(0, area.y));
}

void RisingSpriteComponent::begin(double y) {
  overrideCurAnimFrame(static_cast<int>(choosePicture()));
  // The picture is chosen first because its width counts here: with half of it taken off, the
  // middle of the picture falls within the area's width.
  setPlace(MathTools::randomNumber(0, area_.x) - skinWidth() / 2.0, y);
}

std::size_t RisingSpriteComponent::choosePicture() const { return MathTools::randomIndex(getTotalFrames()); }

void RisingSpriteComponent::moveLoop() {
  setY(y() - speed_ * scaleAmount());
  if (y() < -skinHeight()) begin(area_.y);
}

// ---- Clouds

void SpellingCloudSpriteComponent::setupCloudSprite(common::SpriteRipper* spriteRipper, Size size,
                                                    const stage::Point& area) {
  // Must be set before setupRisingSprite(), which already calls choosePicture() by way of begin().
  size_ = size;
  // The speed is 3 for LARGE, 2 for MEDIUM and 1 for SMALL.
  setupRisingSprite(spriteRipper, CLOUD_DEFAULT, area, SIZES_OF_CLOUDS - size);
}

std::size_t SpellingCloudSpriteComponent::choosePicture() const {
  // Pictures of one size lie three apart: MEDIUM in the third shape is 1 + 3 * 2 = 7.
  return size_ + SIZES_OF_CLOUDS * MathTools::randomIndex(SHAPES_OF_CLOUDS);
}

}  // namespace spelling
