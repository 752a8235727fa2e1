/*
 * Builds the address that opens another app, with its parameters as escaped JSON after a "?".
 */
#include "common/tools/objects/ExternalAppURIObject.h"

#include "common/tools/QMLogger.h"
#include "stage/values/Encoding.h"
#include "stage/values/Json.h"

namespace common {

ExternalAppURIObject::ExternalAppURIObject(const std::string& uriScheme, std::string storeURL,
                                           const stage::Value& extraParams)
    : installedAppURL_(uriScheme), fallbackStoreURL_(std::move(storeURL)) {
  // Without parameters the scheme stays bare, with no "?" at its end.
  if (!extraParams.isNone())
    installedAppURL_ += "?" + stage::encoding::escaped(stage::json::write(extraParams));
  QMLogger::debug("_installedAppURL = " + uriScheme);
  // Reads the member, as storeURL has been moved from.
  QMLogger::debug("_fallbackStoreURL = " + fallbackStoreURL_);
}

}  // namespace common
