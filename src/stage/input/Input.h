#pragma once

#include "stage/input/Cursor.h"
#include "stage/input/Drag.h"
#include "stage/input/Gestures.h"
#include "stage/input/Keyboard.h"
#include "stage/input/Pointer.h"
#include "stage/input/Touches.h"

namespace stage {

// All services of input. Whoever feeds them calls them in plain words, in stage pixels: the window with what
// the system reports, tests and the gallery's driver by hand.
struct Input {
  explicit Input(Stage* stage) : pointer(stage), touches(stage), keyboard(stage) {}

  // For when the app loses the focus, is hidden or comes back: nothing is held any more.
  void releaseAll() {
    pointer.cancel();
    touches.cancelAll();
    keyboard.releaseAll();
  }

  Drag drag;
  Gestures gestures;
  Cursor cursor;
  Pointer pointer;
  Touches touches;
  Keyboard keyboard;
};

}  // namespace stage
