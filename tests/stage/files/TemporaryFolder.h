#pragma once

#include <stdlib.h>

#include <filesystem>

#include "stage/files/Folder.h"

namespace stage {

// An empty folder that goes with the test.
struct TemporaryFolder : Folder {
  TemporaryFolder() : Folder(made()) {}
  ~TemporaryFolder() { std::filesystem::remove_all(path()); }

 private:
  static std::string made() {
    std::string name = testing::TempDir() + "stageXXXXXX";
    return ::mkdtemp(name.data());
  }
};

}  // namespace stage
