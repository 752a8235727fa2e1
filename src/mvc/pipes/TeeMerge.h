#pragma once

#include "mvc/pipes/Pipe.h"

namespace mvc {

// Joins any number of inputs into one output.
class TeeMerge : public Pipe {
 public:
  bool connectInput(Pipe& input) { return input.connect(this); }
};

}  // namespace mvc
