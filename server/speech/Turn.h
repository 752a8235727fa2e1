#pragma once

// Held during work that keeps a processor core busy for long. Half of the cores are given out as turns, so
// that small requests never wait behind such work.
class Turn {
 public:
  Turn();
  ~Turn();
  Turn(const Turn&) = delete;
  Turn& operator=(const Turn&) = delete;
};
