#pragma once

#include "common/records/requests/APIProxy.h"

namespace shop {

// Saves what the avatar wears, one look at a time: of those that come meanwhile the newest follows.
class AvatarSaveAppearanceProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "AvatarSaveAppearanceProxy";

  explicit AvatarSaveAppearanceProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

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
