#pragma once

#include "mvc/pipes/Pipe.h"
#include "stage/events/Callback.h"
#include "stage/events/ErrorHook.h"

namespace mvc {

// The end of a pipe: calls whoever handles the messages.
class PipeListener : public Pipe {
 public:
  using Handler = stage::Callback<const PipeMessage&>;

  explicit PipeListener(Handler handler) : handler_(std::move(handler)) {}

  bool connect(const stage::Ref<Pipe>&) override { return false; }
  bool write(const PipeMessage& message) override {
    if (!handler_) return false;
    stage::guarded(message.type, [&] { handler_(message); });
    return true;
  }

 private:
  Handler handler_;
};

}  // namespace mvc
