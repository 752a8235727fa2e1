#pragma once

#include <string>

#include "stage/values/Value.h"

namespace common {

// Base of what a game keeps for the student on the server: one record under a key of its own.
class UserDataVOShell {
 public:
  virtual ~UserDataVOShell() = default;

  virtual std::string key() const = 0;
  // Takes what the server had; nothing of the old record stays.
  virtual void decode(const std::string& data);
  // {key, data}, the body of SAVE_USER_DATA.
  virtual stage::Value encode() const;

 protected:
  stage::Value dataObj_ = stage::Value::record();
};

}  // namespace common
