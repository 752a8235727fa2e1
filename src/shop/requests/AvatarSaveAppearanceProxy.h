#pragma once

#include "shop/requests/LastingProxy.h"

namespace shop {

// Saves what the avatar wears, one look at a time: of those that come meanwhile the newest follows.
class AvatarSaveAppearanceProxy : public LastingProxy {
 public:
  static constexpr const char* NAME = "AvatarSaveAppearanceProxy";

  explicit AvatarSaveAppearanceProxy(std::string coreKey) : LastingProxy(NAME, std::move(coreKey)) {}

  // As in ShopModuleFacade::SAVE_AVATAR_APPEARANCE.
  void save(const stage::Value& avatarMainItemObjsDict);
  void dispose() override;

 protected:
  void onAllAnswered() override;

 private:
  void saveNext();

  stage::Ref<common::APIRequest> next_;
  bool isSaving_ = false;
};

}  // namespace shop
