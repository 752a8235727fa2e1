#pragma once

#include <SDL.h>

#include "stage/window/Triangles.h"

namespace stage {

// Keeps what lies still below and above the moving things as two pictures, so that a step of their motion
// draws little else. Every few steps it looks how many batches of triangles, counted from the lowest and from
// the highest, were the same in all of them, and paints these into the two pictures.
class StillLayers {
 public:
  explicit StillLayers(SDL_Renderer* renderer) : renderer_(renderer) {}
  ~StillLayers();
  StillLayers(const StillLayers&) = delete;
  StillLayers& operator=(const StillLayers&) = delete;

  // Whether these were drawn last.
  bool shows(const Triangles& triangles) const;
  // Draws the triangles over black, and takes them in exchange for those of the time before.
  void draw(Triangles& triangles, int width, int height);

 private:
  struct Layer {
    SDL_Texture* texture = nullptr;
    SDL_Rect place{};
    // How many batches stand in it, and how many were still in all pictures since the last look.
    std::size_t kept = 0;
    std::size_t still = 0;
  };

  // How many batches are the same as the time before, counted from the lowest and from the highest.
  std::size_t sameBelow(const Triangles& triangles) const;
  std::size_t sameAbove(const Triangles& triangles) const;
  static void keepAtMost(Layer& layer, std::size_t still);
  void renew(const Triangles& triangles);
  void paint(Layer& layer, const Triangles& triangles, std::size_t fromBatch, std::size_t toBatch);
  void show(const Layer& layer);
  void forget(Layer& layer);

  SDL_Renderer* renderer_;
  Triangles before_;
  Layer below_;
  Layer above_;
  int width_ = 0;
  int height_ = 0;
  int untilLook_ = 0;
};

}  // namespace stage
