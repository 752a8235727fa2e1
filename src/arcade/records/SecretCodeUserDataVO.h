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
  std::uint32_t codeCount(std::string_view code) const { return number(code); }
  void incrementCodeCount(std::string_view code) { increment(code); }

 protected:
  // What was counted before the first answer comes on top of it.
  stage::Value join(const stage::Value& stored, const stage::Value& own) const override {
    stage::Value joined = ArcadeUserDataVOShell::join(stored, own);
    if (isLoaded()) return joined;
    for (const auto& [code, count] : own.members())
      joined.set(code, count.toNumber() + std::max(0, stored.get(code).toInteger()));
    return joined;
  }
};

}  // namespace arcade
