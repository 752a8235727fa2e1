#pragma once

#include <string>
#include <vector>

#include "stage/display/Stage.h"
#include "stage/time/Service.h"

namespace stage {

// The fingers on the screen, each with an id of its own. The first one down is the app's pointer as well,
// unless the app has switched that off.
class Touches : public Service<Touches> {
 public:
  explicit Touches(Stage* stage) : stage_(stage) {}

  void begin(int id, Point stagePoint);
  void move(int id, Point stagePoint);
  void end(int id);
  // The system took the finger away: it ends without a tap.
  void cancel(int id);
  void cancelAll();

  // For the whole app, also in the middle of a touch. What was pressed already still gets its release.
  bool makePointer() const { return makePointer_; }
  void setMakePointer(bool make) { makePointer_ = make; }

  // Kept and read back; touches always come one by one.
  std::string inputMode = "touchPoint";

 private:
  struct Finger {
    int id;
    Point point;
    bool pointer;
    // Whether it has left what it began on.
    bool slid;
    Weak<Container> pressed;
    Weak<Container> over;
  };

  std::vector<Finger>::iterator find(int id);
  void lift(int id, bool taps);

  Stage* stage_;
  std::vector<Finger> fingers_;
  bool makePointer_ = true;
};

}  // namespace stage
