#pragma once

#include "mvc/Mediator.h"
#include "mvc/pipes/Junction.h"

namespace mvc {

// Owns a core's junction. It takes in the pipes that arrive as notifications (body: the pipe, type: its name)
// and hears the messages of every input.
class JunctionMediator : public Mediator {
 public:
  static constexpr const char* ACCEPT_INPUT_PIPE = "acceptInputPipe";
  static constexpr const char* ACCEPT_OUTPUT_PIPE = "acceptOutputPipe";

  explicit JunctionMediator(std::string mediatorName);

  virtual void handlePipeMessage(const PipeMessage& /*message*/) {}

 protected:
  Junction& junction() { return junction_; }

 private:
  Junction junction_;
};

}  // namespace mvc
