#include "stage/window/NewTexture.h"

#include <SDL_opengl.h>

#include <string_view>

namespace stage {

namespace {

// Without a graphics card the system draws pictures several times faster whose bytes lie as those of the
// screen do, and SDL doesn't ask for that.
void storeLikeTheScreen(SDL_Renderer* renderer, SDL_Texture* texture, int width, int height) {
  SDL_RendererInfo info;
  if (SDL_GetRendererInfo(renderer, &info) != 0 || info.name != std::string_view("opengl")) return;
  const auto store = reinterpret_cast<decltype(&glTexImage2D)>(SDL_GL_GetProcAddress("glTexImage2D"));
  float right = 0;
  float bottom = 0;
  if (!store || SDL_GL_BindTexture(texture, &right, &bottom) != 0) return;
  // On old cards it may be larger than was asked for.
  if (right == 1 && bottom == 1)
    store(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_BGRA, GL_UNSIGNED_INT_8_8_8_8_REV, nullptr);
  SDL_GL_UnbindTexture(texture);
}

}  // namespace

SDL_BlendMode over() {
  static const SDL_BlendMode mode = SDL_ComposeCustomBlendMode(
      SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD, SDL_BLENDFACTOR_ONE,
      SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
  return mode;
}

SDL_Texture* newTexture(SDL_Renderer* renderer, SDL_TextureAccess access, int width, int height, bool smooth,
                        SDL_BlendMode blending) {
  SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, smooth ? "linear" : "nearest");
  SDL_Texture* texture = SDL_CreateTexture(renderer, SDL_PIXELFORMAT_ARGB8888, access, width, height);
  if (!texture) return nullptr;
  SDL_SetTextureBlendMode(texture, blending);
  storeLikeTheScreen(renderer, texture, width, height);
  return texture;
}

}  // namespace stage
