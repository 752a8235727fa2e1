#include "common/widgets/avatar/AvatarManager.h"

#include "common/records/DownloadedAssetsVO.h"
#include "common/records/NetworkStatusVO.h"
#include "common/widgets/avatar/AvatarLooksVO.h"
#include "stage/input/PointerEvent.h"
#include "stage/time/Timers.h"

namespace common {

namespace {

// The middle of the figure, in design units.
constexpr stage::Point SMOKE = {140, 205};

}  // namespace

void AvatarManager::setupAvatarManager(SpriteRipper* spriteRipper, int avatarID, double rescaleAmount,
                                       bool showSilhouette, bool showShadow, bool isClickable) {
  setName(std::to_string(avatarID));
  drawFrom(spriteRipper);
  avatarID_ = avatarID;
  rescaleAmount_ = rescaleAmount;
  isClickable_ = isClickable;
  appearanceLoader_->addEventListener(AvatarAppearanceLoader::APPEARANCE_LOADED, this,
                                      &AvatarManager::onAppearanceLoaded);
  appearanceLoader_->addEventListener(AvatarAppearanceLoader::APPEARANCE_FAILED, this,
                                      &AvatarManager::onAppearanceFailed);
  assetLoader_->addEventListener(AvatarAssetLoader::ALL_ASSETS_LOADED, this,
                                 &AvatarManager::addAllItemsToAvatar);
  assetLoader_->addEventListener(AvatarAssetLoader::ASSETS_FAILED, this, &AvatarManager::onAssetsFailed);
  NetworkStatusVO::getInstance().addEventListener(NetworkStatusVO::URL_MONITOR_CHANGED_TO_ONLINE, this,
                                                  &AvatarManager::tryAgain);
  createAvatar(rescaleAmount, showSilhouette, showShadow);
  loadAppearanceFromServer();
  showRememberedLook();
}

void AvatarManager::createAvatar(double rescaleAmount, bool showSilhouette, bool showShadow) {
  avatarComponent_ = stage::make<AvatarComponent>();
  avatarComponent_->setupAvatarComponent(pictures(), rescaleAmount, showSilhouette, showShadow);
  avatarComponent_->addEventListener(AvatarComponent::AVATAR_UPDATE_COMPLETE, this, [this] {
    if (isAppearanceLoaded()) sendEvent(AVATAR_UPDATE_COMPLETE);
  });
  addComponent(avatarComponent_);
}

// ---- The saved look

void AvatarManager::rememberLook() const {
  AvatarLooksVO::getInstance().byId[avatarID_] = avatarMainItemObjsDict_;
}

void AvatarManager::showRememberedLook() {
  const auto& looks = AvatarLooksVO::getInstance().byId;
  const auto look = looks.find(avatarID_);
  if (look == looks.end()) return;
  avatarMainItemObjsDict_ = look->second;
  assembleAvatar({});
}

void AvatarManager::expectAppearance() {
  appearance_ = Appearance::EXPECTED;
  avatarMainItemObjsDict_.clear();
  waitingItems_.clear();
  showPuffOfSmoke_ = false;
  arePicturesMissing_ = false;
  appearanceLoader_->dispose();
  assetLoader_->dispose();
}

void AvatarManager::loadAppearanceFromServer() {
  expectAppearance();
  appearanceLoader_->startLoad(avatarID_);
}

void AvatarManager::onAppearanceFailed() {
  appearance_ = Appearance::MISSING;
  tryLater();
}

void AvatarManager::onAssetsFailed() {
  arePicturesMissing_ = true;
  tryLater();
}

// Else the silhouette would stay when the line is back.
void AvatarManager::tryLater() {
  stage::Timers::instance().cancel(nextTry_);
  nextTry_ = stage::Timers::instance().callLater(timeToNextTry_, {this, &AvatarManager::tryAgain});
  timeToNextTry_ *= 2;
}

// What was put on meanwhile goes on waiting.
void AvatarManager::tryAgain() {
  if (appearance_ == Appearance::MISSING) {
    appearance_ = Appearance::EXPECTED;
    appearanceLoader_->startLoad(avatarID_);
  } else if (arePicturesMissing_) {
    assembleAvatar({});
  }
}

void AvatarManager::onAppearanceLoaded(const CustomEvent& event) {
  appearance_ = Appearance::LOADED;
  Items items;
  for (const stage::Value& item : event.eventBody().items())
    items.emplace_back(item.as<AvatarMainItemObject>());
  avatarMainItemObjsDict_.clear();
  AvatarAssembler::assembleAvatar(avatarMainItemObjsDict_, items);
  rememberLook();
  assembleAvatar(std::exchange(waitingItems_, {}));
}

// ---- Clothes

void AvatarManager::addToAvatar(const Items& avatarMainItemObjsAr, bool showPuffOfSmoke) {
  if (appearance_ == Appearance::MISSING) loadAppearanceFromServer();
  showPuffOfSmoke_ = showPuffOfSmoke;
  if (appearance_ == Appearance::LOADED) return assembleAvatar(avatarMainItemObjsAr);
  waitingItems_.insert(waitingItems_.end(), avatarMainItemObjsAr.begin(), avatarMainItemObjsAr.end());
}

void AvatarManager::assembleAvatar(const Items& avatarMainItemObjsAr) {
  AvatarAssembler::assembleAvatar(avatarMainItemObjsDict_, avatarMainItemObjsAr);
  arePicturesMissing_ = false;
  assetLoader_->dispose();
  Items missing;
  const auto& known = AvatarLooksVO::getInstance().pictures;
  DownloadedAssetsVO& loaded = DownloadedAssetsVO::getInstance();
  for (const auto& [itemType, item] : avatarMainItemObjsDict_) {
    if (!item) continue;
    const std::string key = item->mainSWFKey();
    loadedKeys_.insert(key);
    if (const auto picture = known.find(key); picture != known.end())
      loaded.addSwfObject(key, picture->second);
    if (!loaded.retrieveSwf(key)) missing.push_back(item);
  }
  missing.empty() ? addAllItemsToAvatar() : assetLoader_->startLoad(missing);
}

void AvatarManager::addAllItemsToAvatar() {
  timeToNextTry_ = FIRST_WAIT;
  if (isAppearanceLoaded() && std::exchange(showPuffOfSmoke_, false)) playPuffOfSmoke();
  avatarComponent_->addAllItems(avatarMainItemObjsDict_);
}

void AvatarManager::playPuffOfSmoke() {
  if (!puffOfSmoke_) {
    pictures()->ripMovieClip(art("PuffOfSmoke"), AvatarSmokeComponent::SMOKE, rescaleAmount_, rescaleAmount_);
    puffOfSmoke_ = stage::make<AvatarSmokeComponent>();
    puffOfSmoke_->setupSmokeComponent(pictures());
    puffOfSmoke_->setPosition(
        {SMOKE.x * rescaleAmount_ * scaleAmount(), SMOKE.y * rescaleAmount_ * scaleAmount()});
    addComponent(puffOfSmoke_);
  }
  puffOfSmoke_->explode();
  enableMe();
}

void AvatarManager::justPurchased(std::string_view itemType, std::string_view itemName) {
  const auto mark = [&](const stage::Ref<AvatarMainItemObject>& item) {
    if (item && item->is(itemType, itemName)) item->justPurchased();
  };
  for (const auto& [type, item] : avatarMainItemObjsDict_) mark(item);
  for (const auto& item : waitingItems_) mark(item);
}

std::string AvatarManager::retrieveItemNameForType(std::string_view itemType) const {
  const auto worn = avatarMainItemObjsDict_.find(itemType);
  return worn == avatarMainItemObjsDict_.end() || !worn->second ? "" : worn->second->itemName();
}

// ---- Life

void AvatarManager::enableMe() {
  if (isClickable_) {
    addEventListener(stage::PointerEvent::CLICK, this, &AvatarManager::onAvatarClick);
    setHandCursor(true);
    setChildrenTakeInput(false);
  }
  QMComponent::enableMe();
}

void AvatarManager::disableMe() {
  removeEventListener(stage::PointerEvent::CLICK, this, &AvatarManager::onAvatarClick);
  QMComponent::disableMe();
}

void AvatarManager::onAvatarClick() { sendCustomEvent(SHOW_AVATAR_PROFILE, avatarID_); }

void AvatarManager::clearComponentData() {
  appearanceLoader_->dispose();
  assetLoader_->dispose();
  for (const std::string& key : loadedKeys_) DownloadedAssetsVO::getInstance().deleteSwf(key);
  loadedKeys_.clear();
  avatarMainItemObjsDict_.clear();
  waitingItems_.clear();
  QMComponent::clearComponentData();
}

}  // namespace common
