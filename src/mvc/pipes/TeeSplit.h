#pragma once

#include <vector>

#include "mvc/pipes/Pipe.h"

namespace mvc {

// Writes each message to all of its outputs, in the order in which they were connected.
class TeeSplit : public Pipe {
 public:
  bool connect(const stage::Ref<Pipe>& output) override;
  void disconnect() override { outputs_.clear(); }
  bool write(const PipeMessage& message) override;

 private:
  std::vector<stage::Ref<Pipe>> outputs_;
};

}  // namespace mvc
