/*
 * Passes each message on to a list of outputs and reports whether at least one took it.
 */
#include "mvc/pipes/TeeSplit.h"

namespace mvc {

bool TeeSplit::connect(const stage::Ref<Pipe>& output) {
  outputs_.push_back(output);
  return true;
}

bool TeeSplit::write(const PipeMessage& message) {
  // Iterates over a copy, so an output that connects or disconnects pipes while it's written to
  // can't upset the loop.
  const std::vector<stage::Ref<Pipe>> outputs = outputs_;
  bool reached = false;
  for (const stage::Ref<Pipe>& output : outputs) reached |= output->write(message);
  return reached;
}

}  // namespace mvc
