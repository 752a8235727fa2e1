#include <SDL.h>

#include <stdexcept>

#include "bench/Figures.h"
#include "stage/Runtime.h"
#include "stage/display/Bitmap.h"
#include "stage/window/WindowPainter.h"

namespace {

// One drawing call of the painter, written down to be made again without it.
struct Call {
  SDL_Texture* texture;
  std::vector<char> vertices;
  int vertexCount;
  std::vector<int> indices;
};

std::vector<Call>* record = nullptr;

constexpr int STRIDE = 20;
constexpr int PICTURES = 400;
constexpr int RUNS = 10;

}  // namespace

// The linker leads the painter's calls here.
extern "C" int __real_SDL_RenderGeometryRaw(SDL_Renderer*, SDL_Texture*, const float*, int, const SDL_Color*,
                                            int, const float*, int, int, const void*, int, int);
extern "C" int __wrap_SDL_RenderGeometryRaw(SDL_Renderer* renderer, SDL_Texture* texture, const float* xy,
                                            int xyStride, const SDL_Color* colour, int colourStride,
                                            const float* uv, int uvStride, int vertexCount,
                                            const void* indices, int indexCount, int indexSize) {
  if (record) {
    if (xyStride != STRIDE || indexSize != sizeof(int))
      throw std::logic_error("the painter's vertices have changed");
    const char* first = reinterpret_cast<const char*>(xy);
    const int* numbers = static_cast<const int*>(indices);
    record->push_back(
        {texture, {first, first + vertexCount * STRIDE}, vertexCount, {numbers, numbers + indexCount}});
  }
  return __real_SDL_RenderGeometryRaw(renderer, texture, xy, xyStride, colour, colourStride, uv, uvStride,
                                      vertexCount, indices, indexCount, indexSize);
}

namespace {

void drawAgain(SDL_Renderer* renderer, const std::vector<Call>& calls) {
  for (const Call& call : calls) {
    const char* first = call.vertices.data();
    __real_SDL_RenderGeometryRaw(renderer, call.texture, reinterpret_cast<const float*>(first), STRIDE,
                                 reinterpret_cast<const SDL_Color*>(first + 8), STRIDE,
                                 reinterpret_cast<const float*>(first + 12), STRIDE, call.vertexCount,
                                 call.indices.data(), static_cast<int>(call.indices.size()), sizeof(int));
  }
}

}  // namespace

void measureFrame() {
  using namespace stage;
  Runtime runtime(StartOptions::driven());
  SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
  SDL_InitSubSystem(SDL_INIT_VIDEO);
  SDL_Window* window = SDL_CreateWindow("", 0, 0, 1280, 768, 0);
  SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_ACCELERATED);
  if (!renderer) throw std::runtime_error(SDL_GetError());
  Stage& scene = runtime.stage();
  std::vector<Ref<Bitmap>> pictures;
  for (int i = 0; i < PICTURES; ++i) {
    pictures.push_back(
        make<Bitmap>(make<PixelBuffer>(96, 96, true, 0xFF000000 | i * 0x9E3779B1u >> 8), true));
    pictures[i]->setPlace(i % 25 * 49 + 30, i / 25 * 46 + 30);
    scene.addChild(pictures[i]);
  }
  {
    WindowPainter painter(renderer, true);
    const auto turnPictures = [&](int run) {
      for (int i = 0; i < PICTURES; i += 4) pictures[i]->setRotation(run * 7 + i);
    };
    const auto paint = [&] {
      painter.picture().forget();
      painter.begin(1280, 768);
      scene.paint(painter, {}, 1);
      painter.finish();
    };
    const auto frame = [&](auto&& draw) {
      return figures::milliseconds([&] {
        SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
        SDL_RenderClear(renderer);
        draw();
        std::uint32_t pixel;
        const SDL_Rect corner{0, 0, 1, 1};
        SDL_RenderReadPixels(renderer, &corner, SDL_PIXELFORMAT_ARGB8888, &pixel, 4);
        SDL_RenderPresent(renderer);
      });
    };
    std::vector<std::vector<Call>> calls(RUNS);
    for (int run = 0; run < RUNS; ++run) {
      record = &calls[run];
      turnPictures(run);
      frame(paint);
    }
    record = nullptr;
    figures::Comparison comparison;
    for (int run = 0; run < RUNS; ++run) {
      comparison.ours.push_back(frame([&] {
        turnPictures(run);
        paint();
      }));
      comparison.bare.push_back(frame([&] { drawAgain(renderer, calls[run]); }));
    }
    figures::print("frame of 400 pictures, a quarter turning", figures::fastest(comparison.ours), "ms");
    figures::print("the same to the bare drawing calls", comparison.ratio(), "times");
  }
  SDL_DestroyRenderer(renderer);
  SDL_DestroyWindow(window);
  SDL_QuitSubSystem(SDL_INIT_VIDEO);
}
