#pragma once

#include <cstdint>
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

  // Both in one, from whatever devices they come: at every depth the larger number wins, and a flag that is
  // down, as all of them are locks. What a game keeps must go by this rule; texts and lists are those of
  // `own`.
  static stage::Value join(const stage::Value& stored, const stage::Value& own);

 protected:
  // 0 for what is no whole number.
  static std::uint32_t wholeNumber(const stage::Value& value);

  stage::Value dataObj_ = stage::Value::record();
};

}  // namespace common
