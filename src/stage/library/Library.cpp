#include "stage/library/Library.h"

#include <fontconfig/fontconfig.h>

#include <filesystem>
#include <iostream>

namespace fs = std::filesystem;

namespace stage {

namespace {

constexpr std::string_view PACKAGES = "assets.";

}  // namespace

void Library::read() {
  isRead_ = true;
  const fs::path art = fs::path(dataFolder_) / "library";
  // Pictures that hold words find the app's faces by their family names.
  FcConfigAppFontAddDir(nullptr, reinterpret_cast<const FcChar8*>((fs::path(dataFolder_) / "fonts").c_str()));
  std::error_code absent;
  for (const auto& entry : fs::recursive_directory_iterator(art, absent)) {
    if (!entry.is_regular_file()) continue;
    const fs::path place = entry.path().lexically_relative(art).parent_path();
    const bool ofPackage = place.has_parent_path();
    const std::string package = ofPackage ? std::string(PACKAGES) + place.filename().string() + "." : "";
    add(package + entry.path().stem().string(), entry.path().string());
  }
}

void Library::add(const std::string& name, const std::string& path) {
  if (!classes_.try_emplace(name, make<LibraryClass>(name, path)).second)
    std::cerr << "two library classes are called " << name << std::endl;
}

Ref<LibraryClass> Library::find(std::string_view name) {
  if (!isRead_) read();
  auto found = classes_.find(std::string(name));
  if (found == classes_.end() && name.starts_with(PACKAGES)) {
    const auto dot = name.find('.', PACKAGES.size());
    if (dot != name.npos) found = classes_.find(std::string(name.substr(dot + 1)));
  }
  if (found != classes_.end()) return found->second;
  std::cerr << "no library class is called " << name << std::endl;
  return nullptr;
}

}  // namespace stage
