#pragma once

#include "mvc/pipes/PipeMessage.h"
#include "stage/events/Object.h"
#include "stage/events/Ref.h"

namespace mvc {

// A plain pipe hands each message on to its one output, within the call. It keeps what it feeds, never what
// feeds it, and may be disconnected while it delivers.
class Pipe : public stage::Object {
 public:
  // False when there is an output already.
  virtual bool connect(const stage::Ref<Pipe>& output);
  // Cuts off everything that this pipe feeds.
  virtual void disconnect() { output_ = nullptr; }
  // False when the message reached nobody.
  virtual bool write(const PipeMessage& message);

 private:
  stage::Ref<Pipe> output_;
};

}  // namespace mvc
