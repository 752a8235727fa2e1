#include "stage/window/TexturePage.h"

#include <SDL.h>

#include <random>

namespace stage {
namespace {

bool overlap(const TexturePage::Spot& a, const TexturePage::Spot& b) {
  return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}

TEST(TexturePageTest, PlacesNeverOverlapAndComeBackWhole) {
  SDL_Surface* surface = SDL_CreateRGBSurface(0, 8, 8, 32, 0, 0, 0, 0);
  SDL_Renderer* renderer = SDL_CreateSoftwareRenderer(surface);
  {
    TexturePage page(renderer, 512, 512, true);
    std::mt19937 random(7);
    std::vector<TexturePage::Spot> taken;
    for (int step = 0; step < 5000; ++step) {
      if (random() % 2 == 0 && !taken.empty()) {
        std::swap(taken[random() % taken.size()], taken.back());
        page.giveBack(taken.back());
        taken.pop_back();
        continue;
      }
      const int width = 1 + static_cast<int>(random() % 120);
      const int height = 1 + static_cast<int>(random() % 60);
      const auto spot = page.take(width, height);
      if (!spot) continue;
      ASSERT_LE(spot->x + width, 512);
      ASSERT_LE(spot->y + height, 512);
      for (const TexturePage::Spot& other : taken) ASSERT_FALSE(overlap(*spot, other)) << "step " << step;
      taken.push_back(*spot);
    }
    for (const TexturePage::Spot& spot : taken) page.giveBack(spot);
    EXPECT_TRUE(page.take(512, 512));
  }
  SDL_DestroyRenderer(renderer);
  SDL_FreeSurface(surface);
}

}  // namespace
}  // namespace stage
