#include "common/widgets/avatar/AvatarAssembler.h"

#include "common/tools/ArrayTool.h"
#include "common/tools/consts/AvatarConsts.h"

namespace common {

namespace {

using A = AvatarConsts;

bool isNothing(const std::string& itemName) {
  return itemName.empty() || ArrayTool::checkForMatch(itemName, A::OLD_NO_ITEM_PLACEHOLDERS);
}

bool wears(const AvatarItemMap& worn, const char* itemType) {
  const auto found = worn.find(itemType);
  return found != worn.end() && found->second;
}

void wearByDefault(AvatarItemMap& worn, const char* itemType, const char* itemName) {
  if (!wears(worn, itemType)) worn[itemType] = stage::make<AvatarMainItemObject>(itemType, itemName, true);
}

}  // namespace

void AvatarAssembler::assembleAvatar(AvatarItemMap& worn,
                                     std::span<const stage::Ref<AvatarMainItemObject>> avatarMainItemObjsAr) {
  bool hasSuit = false;
  bool hasClothes = false;
  for (const auto& item : avatarMainItemObjsAr) {
    stage::Ref<AvatarMainItemObject>& slot = worn[item->itemType()];
    if (isNothing(item->itemName())) {
      slot = nullptr;
      continue;
    }
    if (!slot || slot->mainSWFKey() != item->mainSWFKey()) slot = item;
    hasSuit = hasSuit || item->itemType() == A::SUITS;
    hasClothes = hasClothes || ArrayTool::checkForMatch(item->itemType(), A::REGULAR_CLOTHES_TYPES_AR);
  }
  if (hasSuit)
    for (const char* itemType : A::REGULAR_CLOTHES_TYPES_AR) worn[itemType] = nullptr;
  else if (hasClothes)
    worn[A::SUITS] = nullptr;

  if (!wears(worn, A::SUITS)) wearByDefault(worn, A::HEADWEAR, A::NO_HEADWEAR);
  wearByDefault(worn, A::COLOURS, A::CLASSIC_GREEN);
  wearByDefault(worn, A::FACES, A::PLEASANT);
}

}  // namespace common
