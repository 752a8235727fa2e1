#pragma once

#include <string>

#include "stage/values/Value.h"

namespace common {

// Keeps JSON texts where only this user's app can read them. Where there is no such place it reports that,
// and keeps nothing.
struct EncryptedStorageTool {
  // "" when nothing is stored.
  static std::string retrieveJSON(const std::string& key);
  // None when nothing is stored, or nothing that can be read.
  static stage::Value retrieveValue(const std::string& key);
  static void storeJSON(const std::string& key, const std::string& json);
};

}  // namespace common
