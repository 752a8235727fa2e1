#include "mvc/pipes/Pipe.h"

namespace mvc {

bool Pipe::connect(const stage::Ref<Pipe>& output) {
  if (output_) return false;
  output_ = output;
  return true;
}

bool Pipe::write(const PipeMessage& message) {
  const stage::Ref<Pipe> output = output_;
  return output && output->write(message);
}

}  // namespace mvc
