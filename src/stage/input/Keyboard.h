#pragma once

#include <map>
#include <set>

#include "stage/display/Stage.h"
#include "stage/time/Service.h"

namespace stage {

// The hardware keyboard. Each key goes to the Application first and then to the stage; nothing needs a focus.
class Keyboard : public Service<Keyboard> {
 public:
  explicit Keyboard(Stage* stage) : stage_(stage) {}

  // Called again for a held key that repeats. Text that no key typed comes with the code 0.
  void keyDown(int keyCode, char32_t character = 0);
  // Does nothing for a key that is up already.
  void keyUp(int keyCode);
  // All keys count as up from here on; those that were held are reported so.
  void releaseAll();

  bool isDown(int keyCode) const { return held_.contains(keyCode); }
  std::set<int> heldKeys() const;

 private:
  Stage* stage_;
  std::map<int, char32_t> held_;
};

}  // namespace stage
