#pragma once

#include <string>
#include <utility>

#include "stage/values/Value.h"

namespace common {

// The text form of an event: [ClassName field="text" field=7].
std::string eventText(const char* className,
                      std::initializer_list<std::pair<const char*, stage::Value>> fields);

}  // namespace common
