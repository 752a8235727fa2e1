#pragma once

#include <string_view>

// The servers that the build is made for: "production", "staging" or "demo".
#ifndef BUILD_ENVIRONMENT
#define BUILD_ENVIRONMENT "production"
#endif

namespace common {

constexpr bool IS_PRODUCTION_BUILD = std::string_view(BUILD_ENVIRONMENT) == "production";

// The one of the three that the build is made for.
constexpr const char* ofBuild(const char* production, const char* staging, const char* demo) {
  constexpr std::string_view environment = BUILD_ENVIRONMENT;
  static_assert(environment == "production" || environment == "staging" || environment == "demo");
  return environment == "production" ? production : environment == "staging" ? staging : demo;
}

}  // namespace common
