#pragma once

#include "common/tools/Singleton.h"
#include "common/widgets/avatar/AvatarAssembler.h"
#include "stage/library/Clip.h"

namespace common {

// What avatars wear, as far as this app has heard or said so since the sign-in. So they need not wait for the
// server to be seen again.
class AvatarLooksVO : public Singleton<AvatarLooksVO> {
 public:
  explicit AvatarLooksVO(Token) {}

  void resetVO() {
    byId.clear();
    pictures.clear();
  }

  std::map<int, AvatarItemMap> byId;
  // Of all that they have worn, by the items' mainSWFKey.
  std::map<std::string, stage::Ref<stage::Clip>> pictures;
};

}  // namespace common
