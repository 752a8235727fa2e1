#pragma once

#include "common/tools/objects/AvatarItemObject.h"

namespace common {

// An item as the avatar wears it, with the names of its main picture.
class AvatarMainItemObject : public AvatarItemObject<AvatarMainItemObject> {
 public:
  AvatarMainItemObject(std::string itemType, std::string itemName, bool isPurchased)
      : AvatarItemObject(std::move(itemType), std::move(itemName), isPurchased) {}

  std::string mainSWFURL() const { return itemType_ + "/" + itemName_; }
  std::string mainSWFKey() const { return itemType_ + "-" + itemName_ + "_main"; }

  void logMe() const;
};

}  // namespace common
