#include "stage/window/Triangles.h"

#include "stage/window/NewTexture.h"

namespace stage {

void Triangles::clear() {
  vertices.clear();
  indices.clear();
  pictures.clear();
  batches.clear();
}

void Triangles::dropBelow(std::size_t batch) {
  const Batch lowest = batches[batch];
  const auto drop = [](auto& items, std::size_t count) {
    items.erase(items.begin(), items.begin() + static_cast<std::ptrdiff_t>(count));
  };
  drop(vertices, lowest.firstVertex);
  drop(indices, lowest.firstIndex);
  drop(pictures, lowest.firstPicture);
  drop(batches, batch);
  for (Batch& each : batches) {
    each.firstVertex -= lowest.firstVertex;
    each.firstIndex -= lowest.firstIndex;
    each.firstPicture -= lowest.firstPicture;
  }
}

void Triangles::draw(SDL_Renderer* renderer, std::size_t fromBatch, std::size_t toBatch) const {
  for (std::size_t batch = fromBatch; batch < toBatch; ++batch) {
    const auto corners = partOf(vertices, &Batch::firstVertex, batch);
    const auto order = partOf(indices, &Batch::firstIndex, batch);
    if (order.empty()) continue;
    const Vertex& first = corners.front();
    SDL_Texture* texture = batches[batch].page->texture();
    SDL_SetTextureBlendMode(texture, batches[batch].opaque ? SDL_BLENDMODE_NONE : over());
    SDL_RenderGeometryRaw(renderer, texture, &first.x, sizeof(Vertex),
                          reinterpret_cast<const SDL_Color*>(&first.red), sizeof(Vertex), &first.u,
                          sizeof(Vertex), static_cast<int>(corners.size()), order.data(),
                          static_cast<int>(order.size()), sizeof(int));
  }
}

SDL_Rect Triangles::bounds(std::size_t fromBatch, std::size_t toBatch, int width, int height) const {
  const auto wide = static_cast<float>(width);
  const auto high = static_cast<float>(height);
  float left = wide, top = high, right = 0, bottom = 0;
  for (std::size_t batch = fromBatch; batch < toBatch; ++batch) {
    for (const Vertex& vertex : partOf(vertices, &Batch::firstVertex, batch)) {
      left = std::min(left, vertex.x);
      top = std::min(top, vertex.y);
      right = std::max(right, vertex.x);
      bottom = std::max(bottom, vertex.y);
    }
  }
  if (left >= right || top >= bottom) return {};
  const int x = static_cast<int>(std::max(left, 0.f));
  const int y = static_cast<int>(std::max(top, 0.f));
  return {x, y, static_cast<int>(std::ceil(std::min(right, wide))) - x,
          static_cast<int>(std::ceil(std::min(bottom, high))) - y};
}

double Triangles::area(std::size_t fromBatch, std::size_t toBatch) const {
  double sum = 0;
  for (std::size_t batch = fromBatch; batch < toBatch; ++batch) {
    const auto corners = partOf(vertices, &Batch::firstVertex, batch);
    const auto order = partOf(indices, &Batch::firstIndex, batch);
    for (std::size_t i = 0; i < order.size(); i += 3) {
      const Vertex& a = corners[order[i]];
      const Vertex& b = corners[order[i + 1]];
      const Vertex& c = corners[order[i + 2]];
      sum += std::abs((b.x - a.x) * (c.y - a.y) - (c.x - a.x) * (b.y - a.y)) / 2;
    }
  }
  return sum;
}

bool Triangles::sameBatch(std::size_t batch, const Triangles& others, std::size_t otherBatch) const {
  const auto same = [&](auto items, std::size_t Batch::*first) {
    return std::ranges::equal(partOf(this->*items, first, batch),
                              others.partOf(others.*items, first, otherBatch));
  };
  return same(&Triangles::pictures, &Batch::firstPicture) && same(&Triangles::indices, &Batch::firstIndex) &&
         same(&Triangles::vertices, &Batch::firstVertex);
}

}  // namespace stage
