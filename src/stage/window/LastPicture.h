#pragma once

#include "stage/window/Triangles.h"

namespace stage {

// Keeps the picture that was drawn last, and paints it anew only where something has changed.
//
// The pieces of both pictures are compared in their order. Where a piece is in one of them only, or has
// another place in the order, its box is painted again with all that reaches into it; boxes that lie close
// together are joined.
class LastPicture {
 public:
  LastPicture(SDL_Renderer* renderer, bool hasCard) : renderer_(renderer), hasCard_(hasCard) {}
  ~LastPicture();
  LastPicture(const LastPicture&) = delete;
  LastPicture& operator=(const LastPicture&) = delete;

  // Makes it the picture of these triangles, which it takes in exchange for those of the time before. False
  // when it was so already. Throws when the graphics card has no room.
  bool update(Triangles& triangles, int width, int height);
  // Paints all of it at the next update.
  void forget() { known_ = false; }
  SDL_Texture* texture() const { return texture_; }
  // The parts that the last update has painted. They may overlap.
  const std::vector<SDL_Rect>& changes() const { return changes_; }

 private:
  void findChanges(const Triangles& triangles);
  // How many pieces of the old and the new picture lie before the next one that both have, by the shortest
  // way.
  std::pair<std::size_t, std::size_t> gapAt(const Triangles& triangles, std::size_t old,
                                            std::size_t now) const;
  void addChange(SDL_Rect box);
  void drawInMemory(const Triangles& triangles, const SDL_Rect& part);
  void drawByCard(const Triangles& triangles, const SDL_Rect& part);

  SDL_Renderer* renderer_;
  bool hasCard_;
  SDL_Texture* texture_ = nullptr;
  bool known_ = false;
  Triangles before_;
  std::vector<SDL_Rect> changes_;
};

}  // namespace stage
