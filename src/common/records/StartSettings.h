#pragma once

#include <string>

namespace common {

// What one start of the app sets otherwise than the build: a file with a JSON record of texts, each of which
// may be left out. Addresses end without a slash.
//   {"appServer": "http://127.0.0.1:8080", "questionServer": "http://127.0.0.1:8080/fire/v1",
//    "assetHost": "http://127.0.0.1:8080/assets", "testFile": "online.txt",
//    "errorService": "http://127.0.0.1:8080/errors", "errorProject": "123456", "errorKey": "…"}
struct StartSettings {
  // Before the first call to a server. Throws a std::runtime_error that tells what is wrong with the file.
  static void load(const std::string& path);
};

}  // namespace common
