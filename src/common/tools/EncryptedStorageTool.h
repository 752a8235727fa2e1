#pragma once

#include <string>

namespace common {

// Keeps JSON texts where only this user's app can read them. Where there is no such place it reports that,
// and keeps nothing.
struct EncryptedStorageTool {
  // "" when nothing is stored.
  static std::string retrieveJSON(const std::string& key);
  static void storeJSON(const std::string& key, const std::string& json);
};

}  // namespace common
