#include "mvc/pipes/JunctionMediator.h"

namespace mvc {

JunctionMediator::JunctionMediator(std::string mediatorName) : Mediator(std::move(mediatorName)) {
  on(ACCEPT_INPUT_PIPE, [this](const Notification& pipe) {
    if (junction_.registerPipe(pipe.type, Junction::Kind::INPUT, pipe.body.as<Pipe>()))
      junction_.addPipeListener(pipe.type, {this, &JunctionMediator::handlePipeMessage});
  });
  on(ACCEPT_OUTPUT_PIPE, [this](const Notification& pipe) {
    junction_.registerPipe(pipe.type, Junction::Kind::OUTPUT, pipe.body.as<Pipe>());
  });
}

}  // namespace mvc
