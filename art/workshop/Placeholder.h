#pragma once

#include <string>

#include "workshop/Facts.h"

namespace workshop {

// What stands in for a picture or sound that nobody has made yet: plain and readable, with the right name,
// labels, frames, size, origin and length, so that no screen waits for it.
std::string placeholderPicture(const Fact& fact);
std::string placeholderRecipe(const Fact& fact);

}  // namespace workshop
