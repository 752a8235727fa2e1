#pragma once

#include "stage/events/EventDispatcher.h"
#include "stage/time/Service.h"

namespace stage {

// Tells every listener of enterFrame, on the stage or not, that a frame step has come, in the order in which
// they were added. Display objects hand their enterFrame listeners over to it.
class Frames : public Service<Frames> {
 public:
  void add(const EventDispatcher::Listener& listener) {
    sender_->addEventListener(Event::ENTER_FRAME, listener);
  }
  void remove(const EventDispatcher::Listener& listener) {
    sender_->removeEventListener(Event::ENTER_FRAME, listener);
  }
  void step() {
    ++count_;
    sender_->dispatchEvent(Event(Event::ENTER_FRAME));
  }
  // What moves slowly does so in every second frame, and all of it in the same, which halves the drawing.
  bool isForSlowMotion() const { return count_ % 2 == 0; }

 private:
  class Sender : public EventDispatcher {};

  int count_ = 0;
  Ref<Sender> sender_ = make<Sender>();
};

}  // namespace stage
