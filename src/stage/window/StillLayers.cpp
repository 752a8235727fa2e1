#include "stage/window/StillLayers.h"

#include "stage/window/NewTexture.h"

namespace stage {

namespace {

// What stood still in so many pictures is worth being painted once more.
constexpr int PATIENCE = 8;
// So many times as much must be painted to be worth a picture, which is as large as the window.
constexpr double WORTH = 1.2;

}  // namespace

StillLayers::~StillLayers() {
  forget(below_);
  forget(above_);
}

bool StillLayers::shows(const Triangles& triangles) const {
  return triangles.batches.size() == before_.batches.size() &&
         sameBelow(triangles) == triangles.batches.size();
}

void StillLayers::draw(Triangles& triangles, int width, int height) {
  if (width != width_ || height != height_) {
    forget(below_);
    forget(above_);
  }
  width_ = width;
  height_ = height;
  keepAtMost(below_, sameBelow(triangles));
  keepAtMost(above_, std::min(sameAbove(triangles), triangles.batches.size() - below_.kept));
  if (--untilLook_ <= 0) renew(triangles);
  show(below_);
  triangles.draw(renderer_, below_.kept, triangles.batches.size() - above_.kept);
  show(above_);
  std::swap(before_, triangles);
}

std::size_t StillLayers::sameBelow(const Triangles& triangles) const {
  const std::size_t most = std::min(triangles.batches.size(), before_.batches.size());
  std::size_t same = 0;
  while (same < most && triangles.sameBatch(same, before_, same)) ++same;
  return same;
}

std::size_t StillLayers::sameAbove(const Triangles& triangles) const {
  const std::size_t count = triangles.batches.size();
  const std::size_t countBefore = before_.batches.size();
  const std::size_t most = std::min(count, countBefore);
  std::size_t same = 0;
  while (same < most && triangles.sameBatch(count - same - 1, before_, countBefore - same - 1)) ++same;
  return same;
}

void StillLayers::keepAtMost(Layer& layer, std::size_t still) {
  layer.still = std::min(layer.still, still);
  if (layer.kept > still) layer.kept = 0;
}

void StillLayers::renew(const Triangles& triangles) {
  const std::size_t count = triangles.batches.size();
  untilLook_ = PATIENCE;
  // In pictures that are all the same, everything is still from both ends.
  above_.still = std::min(above_.still, count - below_.still);
  if (above_.kept > count - below_.still) above_.kept = 0;
  if (below_.still > below_.kept) paint(below_, triangles, 0, below_.still);
  if (above_.still > above_.kept) paint(above_, triangles, count - above_.still, count);
  below_.still = above_.still = count;
}

void StillLayers::paint(Layer& layer, const Triangles& triangles, std::size_t fromBatch,
                        std::size_t toBatch) {
  const bool isLowest = &layer == &below_;
  layer.place =
      isLowest ? SDL_Rect{0, 0, width_, height_} : triangles.bounds(fromBatch, toBatch, width_, height_);
  if (triangles.area(fromBatch, toBatch) < layer.place.w * layer.place.h * WORTH) return forget(layer);
  if (!layer.texture)
    layer.texture = newTexture(renderer_, SDL_TEXTUREACCESS_TARGET, width_, height_, false,
                               isLowest ? SDL_BLENDMODE_NONE : over());
  if (!layer.texture) return forget(layer);
  SDL_Texture* target = SDL_GetRenderTarget(renderer_);
  SDL_SetRenderTarget(renderer_, layer.texture);
  SDL_SetRenderDrawColor(renderer_, 0, 0, 0, isLowest ? 255 : 0);
  SDL_RenderClear(renderer_);
  triangles.draw(renderer_, fromBatch, toBatch);
  SDL_SetRenderTarget(renderer_, target);
  layer.kept = toBatch - fromBatch;
}

void StillLayers::show(const Layer& layer) {
  if (layer.kept > 0) SDL_RenderCopy(renderer_, layer.texture, &layer.place, &layer.place);
}

void StillLayers::forget(Layer& layer) {
  if (layer.texture) SDL_DestroyTexture(layer.texture);
  layer = {};
}

}  // namespace stage
