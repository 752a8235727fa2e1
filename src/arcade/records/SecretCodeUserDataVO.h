#pragma once

#include "arcade/records/ArcadeUserDataVOShell.h"
#include "common/tools/Singleton.h"

namespace arcade {

// How often the student has used each secret code, of all arcade games.
class SecretCodeUserDataVO : public ArcadeUserDataVOShell, public common::Singleton<SecretCodeUserDataVO> {
 public:
  static constexpr const char* KEY = "secretcodes";

  explicit SecretCodeUserDataVO(Token) {}

  std::string key() const override { return KEY; }
  void incrementCodeCount(std::string_view code) { increment(code); }
};

}  // namespace arcade
