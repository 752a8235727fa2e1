#pragma once

#include <vector>

#include "stage/drawing/Geometry.h"
#include "stage/events/Object.h"

namespace arcade {

// Something that a player did, or still does.
struct QMInputEntry {
  enum Device { KEYBOARD, MOUSE };
  enum State { DOWN, UP, CLICK, MOVE };

  Device device;
  State state;
  int keyCode = 0;
  // In design pixels, from the corner of the stage.
  stage::Point place = {};
};

// Base of what gathers a player's doings between two frames.
class QMInputDevice : public stage::Object {
 public:
  const std::vector<QMInputEntry>& entries() const { return entries_; }

  // What is held stays for the next frame, all else is over.
  virtual void endState() {
    std::erase_if(entries_, [](const QMInputEntry& entry) { return entry.state != QMInputEntry::DOWN; });
  }
  virtual void reset() { entries_.clear(); }

 protected:
  void add(const QMInputEntry& entry) { entries_.push_back(entry); }
  template <class Condition>
  void removeIf(const Condition& condition) {
    std::erase_if(entries_, condition);
  }

 private:
  std::vector<QMInputEntry> entries_;
};

}  // namespace arcade
