#pragma once

#include <istream>

#include "child/driver/User.h"

namespace driver {

// Does what a list says, one action a line; "#" begins a comment:
//
//   wait 500                    ms
//   move 100 200                or: move 100 200 in 300 ms
//   press, release
//   click 100 200               or: click NAME, an object's display name
//   drag 100 200 to 300 200     or with: in 500 ms
//   key Return                  Backspace Tab Return Space Left Up Right Down Delete Back
//   type Some text
//   picture FILE                writes the stage to folder/FILE.png
//
// Throws on a line that it does not understand, with its number.
void act(User& user, std::istream& actions, const std::string& folder);

}  // namespace driver
