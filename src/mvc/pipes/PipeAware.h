#pragma once

#include <string_view>

#include "mvc/pipes/Pipe.h"

namespace mvc {

// What can be connected by pipes from outside. The names of the pipes are agreed between both ends.
class PipeAware {
 public:
  virtual ~PipeAware() = default;
  virtual void acceptInputPipe(std::string_view name, const stage::Ref<Pipe>& pipe) = 0;
  virtual void acceptOutputPipe(std::string_view name, const stage::Ref<Pipe>& pipe) = 0;
};

}  // namespace mvc
