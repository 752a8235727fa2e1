#pragma once

#include <SDL.h>

#include <span>
#include <vector>

#include "stage/window/TexturePage.h"

namespace stage {

// What the window shows: triangles in the order in which they cover each other, in batches that come from one
// page each.
struct Triangles {
  struct Vertex {
    float x, y;
    std::uint8_t red, green, blue, alpha;
    float u, v;

    bool operator==(const Vertex&) const = default;
  };
  struct Batch {
    const TexturePage* page;
    // Replaces what lies below it, which is quicker than being blended with it.
    bool opaque;
    std::size_t firstVertex;
    std::size_t firstIndex;
    std::size_t firstPicture;
  };

  void clear();
  // Forgets all that lies below that batch.
  void dropBelow(std::size_t batch);
  void draw(SDL_Renderer* renderer, std::size_t fromBatch, std::size_t toBatch) const;
  // The whole pixels around them in a picture of that size; empty when they lie outside.
  SDL_Rect bounds(std::size_t fromBatch, std::size_t toBatch, int width, int height) const;
  // In pixels, each time that one is painted.
  double area(std::size_t fromBatch, std::size_t toBatch) const;
  // Whether that batch looks like one of other triangles.
  bool sameBatch(std::size_t batch, const Triangles& others, std::size_t otherBatch) const;

  std::vector<Vertex> vertices;
  std::vector<int> indices;
  // The versions of the tiles that they are filled with.
  std::vector<std::uint64_t> pictures;
  std::vector<Batch> batches;

 private:
  // That part of one of the lists which belongs to the batch.
  template <class Item>
  std::span<const Item> partOf(const std::vector<Item>& items, std::size_t Batch::*first,
                               std::size_t batch) const {
    const std::size_t end = batch + 1 < batches.size() ? batches[batch + 1].*first : items.size();
    return std::span(items).subspan(batches[batch].*first, end - batches[batch].*first);
  }
};

}  // namespace stage
