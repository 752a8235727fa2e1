#pragma once

#include "arcade/records/ArcadeUserDataVOShell.h"
#include "common/tools/Singleton.h"

namespace koalalaunch {

// The game neither reads nor writes it yet.
class KoalaLaunchUserDataVO : public arcade::ArcadeUserDataVOShell,
                              public common::Singleton<KoalaLaunchUserDataVO> {
 public:
  static constexpr const char* KEY = "koalalaunch";

  explicit KoalaLaunchUserDataVO(Token) {}

  std::string key() const override { return KEY; }
};

}  // namespace koalalaunch
