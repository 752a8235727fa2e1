#pragma once

#include <cstdint>
#include <vector>

#include "stage/input/Input.h"

union SDL_Event;

namespace stage {

// Tells the services of input, in their own words, what the system reports about mouse, fingers and keys.
class WindowInput {
 public:
  // How the stage stands in the window.
  struct View {
    double scale = 1;
    double left = 0;
    double top = 0;
  };

  explicit WindowInput(Input& input) : input_(input) {}

  void take(const SDL_Event& event, const View& view, int windowWidth, int windowHeight);
  // A key waits for the text that it types; to be called when no more events are there.
  void flushKey();

 private:
  void takeText(const char* text);
  int fingerNumber(std::int64_t finger);
  // X11 gives the fingers to nobody once a mouse button is held, and never tells of their end.
  void dropFingers();

  Input& input_;
  int waitingKey_ = 0;
  bool keyWaits_ = false;
  // The system's names of the fingers that are down; a finger's number is its place here, from 1.
  std::vector<std::int64_t> fingers_;
};

}  // namespace stage
