#pragma once

#include <map>
#include <span>
#include <string>

#include "common/tools/objects/AvatarMainItemObject.h"
#include "stage/events/Ref.h"

namespace common {

// What an avatar wears, by item type. No entry, or an empty one, means nothing of that type.
using AvatarItemMap = std::map<std::string, stage::Ref<AvatarMainItemObject>, std::less<>>;

// The rules by which clothes are changed: one item of each type, a suit or the other clothes, and never an
// avatar without colour or face.
struct AvatarAssembler {
  // An item without a name empties its type. An item that is worn already stays as it is.
  static void assembleAvatar(AvatarItemMap& worn,
                             std::span<const stage::Ref<AvatarMainItemObject>> avatarMainItemObjsAr);
};

}  // namespace common
