#pragma once

namespace prizewheel {

// What a segment of the wheel is worth.
struct Prize {
  static constexpr int SEGMENTS = 16;

  // The server gives the prize for it; none (null) for a minigame, which the student plays at once.
  const char* milestone;
  const char* text;
  // Its frame of PrizeWheelTreasureTypes, from 0.
  int frame;

  // 1 to 16, clockwise turns of the wheel by one segment each.
  static const Prize& ofSegment(int segment);
};

}  // namespace prizewheel
