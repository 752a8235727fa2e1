#pragma once

#include <string>
#include <string_view>
#include <unordered_map>

#include "stage/library/LibraryClass.h"
#include "stage/time/Service.h"

namespace stage {

// All classes of the art in the app's data folder, by name.
class Library : public Service<Library> {
 public:
  // Read at the first question. A folder without art gives an empty library.
  explicit Library(std::string dataFolder) : dataFolder_(std::move(dataFolder)) {}

  const std::string& dataFolder() const { return dataFolder_; }

  // "OkBtnAsset", or with the package: "assets.ssnap.Background". A class that all packages share is found
  // under any of them. An unknown name gives none and a warning.
  Ref<LibraryClass> find(std::string_view name);

 private:
  void read();
  void add(const std::string& name, const std::string& path);

  std::string dataFolder_;
  bool isRead_ = false;
  std::unordered_map<std::string, Ref<LibraryClass>> classes_;
};

}  // namespace stage
