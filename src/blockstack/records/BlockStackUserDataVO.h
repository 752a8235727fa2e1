#pragma once

#include "arcade/records/ArcadeUserDataVOShell.h"
#include "common/tools/Singleton.h"

namespace blockstack {

// What the block game keeps of the student; the high score is the highest tower in metres.
class BlockStackUserDataVO : public arcade::ArcadeUserDataVOShell,
                             public common::Singleton<BlockStackUserDataVO> {
 public:
  static constexpr const char* KEY = "blockstack";

  explicit BlockStackUserDataVO(Token) {}

  std::string key() const override { return KEY; }
};

}  // namespace blockstack
