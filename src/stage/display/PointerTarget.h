#pragma once

#include "stage/display/Container.h"

namespace stage {

// Decides who gets the pointer: the topmost visible thing under it. Only containers are targets; a hit on
// what a container holds itself counts for the container. What takes no input lets the hit go on to what lies
// beneath it in the same parent; if nothing there takes it, the parent gets it if it may.
class PointerTarget {
 public:
  // None when nothing under the point takes input.
  static Container* at(Container& root, Point stage);
  // The stage itself where nothing else takes input, and outside of it.
  static Container* onStage(Stage& stage, Point point);

 private:
  struct Hit {
    bool touched = false;
    Container* target = nullptr;
  };

  static Hit find(Container& container, Point own, Point stage);
};

}  // namespace stage
