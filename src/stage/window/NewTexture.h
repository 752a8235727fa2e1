#pragma once

#include <SDL.h>

namespace stage {

// Colours are premultiplied, so the opacity of what is painted is in them already.
SDL_BlendMode over();

// None when the graphics card has no room. Whether it is smoothed when it is scaled is settled here for good:
// told later, SDL 2.26 binds the texture behind its renderer's back, and what is drawn next shows it too.
SDL_Texture* newTexture(SDL_Renderer* renderer, SDL_TextureAccess access, int width, int height, bool smooth,
                        bool opaque = false);

}  // namespace stage
