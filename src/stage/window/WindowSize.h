#pragma once

struct SDL_Point;
struct SDL_Rect;

namespace stage {

// How large the window opens when nobody asks for a size, and where it opens.
struct WindowSize {
  int width;
  int height;

  // The largest of 5:3 in so much room, at most 1920 x 1152: beyond that a picture costs more than it shows.
  static WindowSize within(int roomWidth, int roomHeight);
  // The same on this desktop, beside its panels. Without a display it is 1280 x 768.
  static WindowSize forDesktop(bool fullScreen);

  // The corner of its title bar, with which it stands in the middle of so much room.
  SDL_Point placeIn(const SDL_Rect& room) const;
};

}  // namespace stage
