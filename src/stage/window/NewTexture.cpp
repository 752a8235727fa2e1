#include "stage/window/NewTexture.h"

namespace stage {

SDL_BlendMode over() {
  static const SDL_BlendMode mode = SDL_ComposeCustomBlendMode(
      SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD, SDL_BLENDFACTOR_ONE,
      SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
  return mode;
}

SDL_Texture* newTexture(SDL_Renderer* renderer, SDL_TextureAccess access, int width, int height, bool smooth,
                        bool opaque) {
  SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, smooth ? "linear" : "nearest");
  // Without alpha, as a window is, it is copied there as it stands.
  const Uint32 format = opaque ? SDL_PIXELFORMAT_RGB888 : SDL_PIXELFORMAT_ARGB8888;
  SDL_Texture* texture = SDL_CreateTexture(renderer, format, access, width, height);
  if (!texture) return nullptr;
  SDL_SetTextureBlendMode(texture, opaque ? SDL_BLENDMODE_NONE : over());
  return texture;
}

}  // namespace stage
