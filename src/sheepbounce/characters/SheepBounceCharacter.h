#pragma once

#include <string_view>

#include "stage/physics/Shape.h"

namespace sheepbounce {

// Frames of a clip, from 0.
struct FrameRange {
  int start;
  int end;
};

// What sets the kinds of characters apart: the body, and what each stretch of their frames shows.
struct PlayerKind {
  stage::Ref<stage::Shape> (*makeShape)();
  // From its origin down to its feet.
  double feetY;
  double density;
  int groundHitFrame;
  FrameRange idle;
  FrameRange explosion;
};

// A character that the student may play with, by secret code.
struct SheepBounceCharacter {
  const char* code;
  const char* libraryClass;
  const PlayerKind* kind;
  // Of the shadow's width; a sheep has the whole one.
  double shadowScale;

  // As the secret codes stand now; without one it is the white sheep.
  static const SheepBounceCharacter& chosen();
};

}  // namespace sheepbounce
