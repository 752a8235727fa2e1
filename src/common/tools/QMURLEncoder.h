#pragma once

#include <string>

#include "stage/values/Value.h"

namespace common {

struct QMURLEncoder {
  // The record as form text with bracketed names: o[a]=1&o[b][0]=x. "&", "=", "+", "#" and "?" inside names
  // and values are escaped; stage::Variables undoes it.
  static std::string urlEncodeObject(const stage::Value& record, const std::string& objectName);
};

}  // namespace common
