#pragma once

#include <string>

namespace workshop {

// A number as a drawing writes it, to a hundredth of a unit.
std::string decimal(double number);

}  // namespace workshop
