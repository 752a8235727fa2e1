#include "shop/requests/ShopRequests.h"

#include "common/tools/consts/AvatarConsts.h"
#include "common/tools/objects/AvatarMainItemObject.h"
#include "stage/values/Text.h"
#include "stage/values/Xml.h"

namespace shop {

std::string AvatarSaveAppearanceRequest::write(const stage::Value& avatarMainItemObjsDict) {
  stage::Xml data("data");
  stage::Xml& appearance = data.add("avatarAppearance");
  const auto add = [&](std::string_view itemType, std::string_view itemName) {
    stage::Xml& item = appearance.add("item");
    item.add("itemType", itemType);
    item.add("itemName", itemName);
  };
  for (const auto& [itemType, worn] : avatarMainItemObjsDict.members())
    if (const auto* item = worn.as<common::AvatarMainItemObject>();
        item && !stage::text::isBlank(item->itemName()))
      add(itemType, item->itemName());
  if (appearance.children().empty()) {
    using A = common::AvatarConsts;
    add(A::COLOURS, A::CLASSIC_GREEN);
    add(A::HEADWEAR, A::NO_HEADWEAR);
    add(A::FACES, A::PLEASANT);
  }
  return data.write();
}

}  // namespace shop
