#pragma once

#include <SDL.h>

namespace stage {

// Colours are premultiplied, so the opacity of what is painted is in them already.
inline SDL_BlendMode over() {
  static const SDL_BlendMode mode = SDL_ComposeCustomBlendMode(
      SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD, SDL_BLENDFACTOR_ONE,
      SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
  return mode;
}

}  // namespace stage
