#include "common/widgets/avatar/AvatarComponent.h"

#include "common/records/DownloadedAssetsVO.h"
#include "common/tools/consts/AvatarConsts.h"

namespace common {

namespace {

using A = AvatarConsts;

constexpr std::array LAYERS = {A::COLOURS, A::FACES, A::TOPS, A::BOTTOMS, A::HEADWEAR, A::SUITS};

// How many poses all avatars together have taken.
std::size_t posesTaken = 0;

const char* nextPose() { return A::FRAME_NAMES_AR[posesTaken % A::FRAME_NAMES_AR.size()]; }

}  // namespace

void AvatarComponent::setupAvatarComponent(SpriteRipper* spriteRipper, double rescaleAmount,
                                           bool showSilhouette, bool showShadow) {
  drawFrom(spriteRipper);
  mainItemsSpriteRipper_ = stage::make<SpriteRipper>();
  mainItemsSpriteRipper_->setRipperName("avatarRipper");
  rescaleAmount_ = rescaleAmount;
  currentPoseName_ = A::WAVING_FRAME;
  if (showSilhouette) createSilhouette();
  if (showShadow) createShadow();
}

void AvatarComponent::createSilhouette() {
  const stage::Ref<stage::LibraryClass> drawing = art("AvatarSilhouette");
  if (!drawing) return;
  pictures()->ripInitMovieClipWithCustomFrames(drawing->makeClip(), SILHOUETTE, rescaleAmount_,
                                               rescaleAmount_, false);
  silhouette_ = stage::make<AvatarSilhouetteComponent>();
  silhouette_->setupAvatarSilhouetteComponent(pictures(), SILHOUETTE, currentPoseName_);
  addComponent(silhouette_);
}

void AvatarComponent::createShadow() {
  pictures()->ripSprite(art("AvatarShadow"), SHADOW, rescaleAmount_, rescaleAmount_, false);
  createStaticSprite(SHADOW);
}

void AvatarComponent::addAllItems(const AvatarItemMap& avatarItemObjsDict) {
  if (mainItemsSpriteRipper_->frameLabelsLength() > MAX_SPRITE_RIPPER_FRAMES)
    mainItemsSpriteRipper_->destroySpriteRipper();
  clearSingleComponent(std::exchange(silhouette_, nullptr), true);
  for (const auto& item : std::exchange(itemComponentsAr_, {})) clearSingleComponent(item, true);
  if (!avatarHolder_) {
    avatarHolder_ = stage::make<stage::Container>();
    addChild(avatarHolder_);
  }
  for (const char* itemType : LAYERS)
    if (const auto worn = avatarItemObjsDict.find(itemType); worn != avatarItemObjsDict.end() && worn->second)
      addItem(*worn->second);
  enableMe();
  if (isCycling()) prepareNextPose();
  sendEvent(AVATAR_UPDATE_COMPLETE);
}

void AvatarComponent::addItem(const AvatarMainItemObject& item) {
  const std::string title = std::string(MAIN) + "|" + item.itemType() + "|" + item.itemName() +
                            "|rescaleAmount(" + stage::numberText(rescaleAmount_) + ")";
  mainItemsSpriteRipper_->ripAvatarMainItem(DownloadedAssetsVO::getInstance().retrieveSwf(item.mainSWFKey()),
                                            title, rescaleAmount_, rescaleAmount_, false);
  const auto component = stage::make<AvatarItemComponent>();
  component->setupAvatarItemComponent(mainItemsSpriteRipper_, title, currentPoseName_);
  component->setName(item.itemType());
  avatarHolder_->addChild(component);
  componentsAr.push_back(component);
  itemComponentsAr_.push_back(component);
}

void AvatarComponent::startPoseCycle(double durationInMS) {
  loopTimer_ = createQMTimer(loopTimer_, durationInMS, 0, {this, &AvatarComponent::cycleToNextPose});
  prepareNextPose();
}

void AvatarComponent::cycleToNextPose() {
  currentPoseName_ = nextPose();
  ++posesTaken;
  for (const auto& item : itemComponentsAr_) item->showFrame(currentPoseName_);
  prepareNextPose();
}

void AvatarComponent::prepareNextPose() {
  for (const auto& item : itemComponentsAr_) item->prepareFrame(nextPose());
}

}  // namespace common
