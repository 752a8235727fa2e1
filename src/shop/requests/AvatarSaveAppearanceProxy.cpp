#include "shop/requests/AvatarSaveAppearanceProxy.h"

#include "common/records/Outbox.h"
#include "common/tools/consts/PopupConsts.h"
#include "shop/module/ShopModuleFacade.h"
#include "shop/requests/ShopRequests.h"

namespace shop {

void AvatarSaveAppearanceProxy::save(const stage::Value& avatarMainItemObjsDict) {
  next_ = stage::make<AvatarSaveAppearanceRequest>(avatarMainItemObjsDict);
  common::Outbox::getInstance().keep(next_);
  if (!isSaving_) saveNext();
}

void AvatarSaveAppearanceProxy::saveNext() {
  isSaving_ = next_;
  if (!next_) return;
  const common::APIRequest::End onEnd(this, &AvatarSaveAppearanceProxy::saveNext);
  send(std::exchange(next_, nullptr), {.onSuccess = onEnd,
                                       .error = common::QMError("Shop - Error saving avatar appearance"),
                                       .popupText = common::PopupConsts::SHOP_APPEARANCE_SAVE_ERROR,
                                       .onFailure = onEnd});
}

void AvatarSaveAppearanceProxy::dispose() {
  if (next_) common::Outbox::getInstance().release(*next_);
  APIProxy::dispose();
}

void AvatarSaveAppearanceProxy::onAllAnswered() {
  dispose();
  sendNotification(ShopModuleFacade::SAVE_AVATAR_APPEARANCE_ENDED);
}

}  // namespace shop
