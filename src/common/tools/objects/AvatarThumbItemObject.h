/*
 * Holds what the shop shows for an item. The picture's URL and key are built from type and name at
 * each call, so they change when dispose() empties these.
 */
#pragma once

#include <limits>

#include "common/tools/objects/AvatarItemObject.h"

namespace common {

// An item as the shop offers it, with the names of its small picture.
class AvatarThumbItemObject : public AvatarItemObject<AvatarThumbItemObject> {
 public:
  // The price defaults to NaN, which equals no number, not even itself, so a missing price has to
  // be looked for with std::isnan.
  AvatarThumbItemObject(std::string itemType, std::string itemName,
                        double price = std::numeric_limits<double>::quiet_NaN(), std::string title = {},
                        std::string description = {}, bool isUnlocked = false, bool isPurchased = false)
      : AvatarItemObject(std::move(itemType), std::move(itemName), isPurchased),
        price_(price),
        title_(std::move(title)),
        description_(std::move(description)),
        isUnlocked_(isUnlocked) {}

  double price() const { return price_; }
  const std::string& title() const { return title_; }
  const std::string& description() const { return description_; }
  bool isUnlocked() const { return isUnlocked_; }

  // For "faces" and "pleasant" this gives faces/pleasant_thumb, and the key below gives
  // faces-pleasant_thumb.
  std::string thumbSWFURL() const { return itemType_ + "/" + itemName_ + "_thumb"; }
  std::string thumbSWFKey() const { return itemType_ + "-" + itemName_ + "_thumb"; }

  void logMe() const;

 private:
  void clear() override;

  double price_;
  std::string title_;
  std::string description_;
  bool isUnlocked_;
};

}  // namespace common
