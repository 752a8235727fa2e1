#pragma once

#include "common/tools/objects/QMTrackEvent.h"

namespace shop {

// What is counted of the shop.
class ShopTrackEvent : public common::QMTrackEvent {
 public:
  static constexpr const char* CATEGORY = "Shop";

  static constexpr const char* ACTION_ENTERED_SHOP = "Entered Shop";
  static constexpr const char* ACTION_ITEM_TYPE_SELECTED = "Item Type Selected";
  static constexpr const char* ACTION_PURCHASED_ITEM = "Purchased Item";
  static constexpr const char* ACTION_RANDOMISED = "Randomised";

  // Of the states that a time-out ends
  static constexpr const char* LABEL_IDLE = "Idle";
  static constexpr const char* LABEL_TYPE_SELECT = "Selecting Type";
  static constexpr const char* LABEL_ITEM_SELECT = "Selecting Item";
  static constexpr const char* LABEL_PURCHASE = "Purchase";
  static constexpr const char* LABEL_RANDOMISE = "Randomise";
  static constexpr const char* LABEL_CLEARING = "Type Select";

  explicit ShopTrackEvent(std::string action, std::string label = {}, double value = std::nan(""))
      : QMTrackEvent(CATEGORY, std::move(action), std::move(label), value) {}
};

}  // namespace shop
