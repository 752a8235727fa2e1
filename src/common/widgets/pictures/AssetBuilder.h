#pragma once

#include <map>
#include <string>
#include <string_view>

#include "common/tools/QMError.h"
#include "stage/library/LibraryClass.h"

namespace common {

// Hands a screen the library classes that it builds from, by keys of its own. A subclass fills the table in
// its constructor; the screen owns the builder and loads it once.
class AssetBuilder : public stage::EventDispatcher {
 public:
  static constexpr const char* STORE_CLASS_DEFS_SUCCESSFUL = "AssetBuilder.storeClassDefsSuccessful";
  static constexpr const char* STORE_CLASS_DEFS_ERROR_DEFS_KEY_IS_NULL =
      "AssetBuilder.storeClassDefsErrorDefsKeyIsNull";
  static constexpr const char* GET_REF_NOT_VALID_ERROR = "AssetBuilder.getRefNotValidError";
  static constexpr const char* GET_REF_NOT_FOUND_ERROR = "AssetBuilder.getRefNotFoundError";

  explicit AssetBuilder(std::string_view assetBuilderName) : assetBuilderName_(assetBuilderName) {}

  // Finds the classes and tells the result by an event, before it returns.
  void load();
  // None, with an error event, for a key that has no class.
  stage::Ref<stage::LibraryClass> getRef(std::string_view key);

 protected:
  // From keys to names of library classes.
  std::map<std::string, std::string> classListObj;

 private:
  void fail(const QMError& error, std::string_view nameOfName, std::string_view nameOfKey,
            std::string_view key, const char* eventName);

  std::string assetBuilderName_;
  std::map<std::string, stage::Ref<stage::LibraryClass>, std::less<>> classes_;
};

}  // namespace common
