#include "stage/window/NewTexture.h"

namespace stage {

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
  return texture;
}

}  // namespace stage
