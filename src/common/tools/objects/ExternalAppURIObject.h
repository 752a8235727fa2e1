#pragma once

#include <string>

#include "stage/values/Value.h"

namespace common {

// Another app to be opened, and the store's page for it when it is not there.
class ExternalAppURIObject : public stage::Object {
 public:
  // Parameters travel with the scheme, as JSON.
  ExternalAppURIObject(const std::string& uriScheme, std::string storeURL,
                       const stage::Value& extraParams = {});

  const std::string& installedAppURL() const { return installedAppURL_; }
  const std::string& fallbackStoreURL() const { return fallbackStoreURL_; }

 private:
  std::string installedAppURL_;
  std::string fallbackStoreURL_;
};

}  // namespace common
