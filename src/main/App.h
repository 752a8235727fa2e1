#pragma once

#include <string>

#include "stage/Runtime.h"

namespace app {

// Puts the whole app on the stage: the program does, and every test program that plays a child.
// The settings are those of common::StartSettings; without a file the build's own hold.
void open(stage::Runtime& runtime, const std::string& settingsFile);

}  // namespace app
