#pragma once

#include <string_view>

// The servers that the build is made for: "production", "staging" or "demo".
#ifndef BUILD_ENVIRONMENT
#define BUILD_ENVIRONMENT "production"
#endif

namespace common {

constexpr bool IS_PRODUCTION_BUILD = std::string_view(BUILD_ENVIRONMENT) == "production";

}  // namespace common
