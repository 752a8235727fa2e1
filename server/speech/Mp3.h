#pragma once

#include "server/speech/Samples.h"

#include <string>

// The sound as an MP3 file.
std::string mp3File(const Samples& sound);
