#pragma once

#include <string_view>

// The servers that the build is made for: "production", "staging" or "demo".
#ifndef BUILD_ENVIRONMENT
#define BUILD_ENVIRONMENT "production"
#endif
// Those of the sibling product: "production" or "staging".
#ifndef BT_BUILD_ENVIRONMENT
#define BT_BUILD_ENVIRONMENT "production"
#endif

namespace common {

constexpr bool IS_PRODUCTION_BUILD = std::string_view(BUILD_ENVIRONMENT) == "production";

// The one of the three that the build is made for.
constexpr const char* ofBuild(const char* production, const char* staging, const char* demo) {
  constexpr std::string_view environment = BUILD_ENVIRONMENT;
  static_assert(environment == "production" || environment == "staging" || environment == "demo");
  return environment == "production" ? production : environment == "staging" ? staging : demo;
}

constexpr const char* ofSiblingsBuild(const char* production, const char* staging) {
  constexpr std::string_view environment = BT_BUILD_ENVIRONMENT;
  static_assert(environment == "production" || environment == "staging");
  return environment == "production" ? production : staging;
}

}  // namespace common
