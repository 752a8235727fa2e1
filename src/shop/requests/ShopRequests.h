#pragma once

#include "common/records/requests/StudentPostRequest.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace shop {

// Asks what the shop has, and what of it the student owns.
class ShopMerchandiseRequest : public common::APIRequest {
 public:
  ShopMerchandiseRequest()
      : APIRequest(common::QMRequestConsts::getAVATAR_MERCHANDISE(common::UserVO::getInstance().id())) {}
};

class ShopPurchaseRequest : public common::StudentPostRequest {
 public:
  explicit ShopPurchaseRequest(const std::string& itemName)
      : StudentPostRequest(common::QMRequestConsts::getSHOP_PURCHASE(), {{"item_name", itemName}}) {}
};

// Saves what the avatar wears.
class AvatarSaveAppearanceRequest : public common::StudentPostRequest {
 public:
  // As in ShopModuleFacade::SAVE_AVATAR_APPEARANCE.
  explicit AvatarSaveAppearanceRequest(const stage::Value& avatarMainItemObjsDict)
      : StudentPostRequest(common::QMRequestConsts::getAVATAR_SAVE_APPEARANCE(),
                           {{"name", "avatarXML"}, {"data", write(avatarMainItemObjsDict)}}) {}

  bool isKept() const override { return true; }
  std::string lane() const override { return "look"; }
  bool include(const stage::Value& /*older*/) override { return true; }

 private:
  static std::string write(const stage::Value& avatarMainItemObjsDict);
};

}  // namespace shop
