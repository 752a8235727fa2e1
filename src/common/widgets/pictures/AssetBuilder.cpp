#include "common/widgets/pictures/AssetBuilder.h"

#include "common/tools/QMLogger.h"
#include "stage/library/Library.h"

namespace common {

void AssetBuilder::load() {
  classes_.clear();
  for (const auto& [key, className] : classListObj) {
    const auto& found = classes_[key] = stage::Library::instance().find(className);
    if (!found)
      return fail(QMError("defs[key] is null"), "_assetBuilderName", "key", key,
                  STORE_CLASS_DEFS_ERROR_DEFS_KEY_IS_NULL);
  }
  dispatchEvent(stage::Event(STORE_CLASS_DEFS_SUCCESSFUL, true));
}

stage::Ref<stage::LibraryClass> AssetBuilder::getRef(std::string_view key) {
  const auto found = classes_.find(key);
  if (found == classes_.end())
    fail(QMError("$key was not found"), "assetBuilderName", "$key", key, GET_REF_NOT_FOUND_ERROR);
  else if (!found->second)
    fail(QMError("$key was not valid"), "assetBuilderName", "$key", key, GET_REF_NOT_VALID_ERROR);
  else
    return found->second;
  return nullptr;
}

void AssetBuilder::fail(const QMError& error, std::string_view nameOfName, std::string_view nameOfKey,
                        std::string_view key, const char* eventName) {
  stage::Value details = stage::Value::record();
  details.set(nameOfName, assetBuilderName_);
  details.set(nameOfKey, key);
  QMLogger::error(error, details);
  dispatchEvent(stage::Event(eventName, true));
}

}  // namespace common
