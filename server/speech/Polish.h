#pragma once

#include "server/speech/Samples.h"

// The wave of a sentence ready to be heard: as loud as all others, and without a click at its ends.
Samples polished(Wave wave);
