#include "common/widgets/QMView.h"

#include "common/records/AccomplishmentVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/UserVO.h"
#include "common/records/device/BackgroundScaleTool.h"
#include "common/tools/ArrayTool.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/LayoutConsts.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/events/AccomplishmentEvent.h"
#include "common/tools/sound/SoundManager.h"
#include "common/widgets/pictures/AssetBuilder.h"
#include "common/widgets/pictures/ExerciseAsset.h"

namespace common {

QMView::QMView() = default;
QMView::~QMView() = default;

void QMView::setFlashVarsVO(const FlashVarsVO& flashVarsVO) {
  this->flashVarsVO = &flashVarsVO;
  spriteRipper = stage::make<SpriteRipper>();
  drawFrom(spriteRipper);
  soundManager().addEventListener(SoundManager::VOCAL_PLAYLIST_COMPLETE, this,
                                  &QMView::onVocalPlaylistComplete);
  addEventListener(stage::Event::ADDED_TO_STAGE, this, &QMView::createKeyboardManager);
}

void QMView::enable() {
  enabled_ = true;
  enableComponents();
  enableViewLoop();
}

void QMView::disable() {
  enabled_ = false;
  disableViewLoop();
  disableComponents();
}

void QMView::deactivate() {
  const bool enabled = enabled_;
  disable();
  enabled_ = enabled;
  soundManager().deactivate();
}

void QMView::reactivate() {
  if (enabled_) enable();
  soundManager().reactivate();
}

void QMView::setupAssetBuilder() {
  if (!assetBuilder) return;
  assetBuilder->addEventListener(AssetBuilder::STORE_CLASS_DEFS_SUCCESSFUL, this,
                                 &QMView::onStoreClassDefsSuccessful);
  for (const char* error : {AssetBuilder::STORE_CLASS_DEFS_ERROR_DEFS_KEY_IS_NULL,
                            AssetBuilder::GET_REF_NOT_VALID_ERROR, AssetBuilder::GET_REF_NOT_FOUND_ERROR})
    assetBuilder->addEventListener(error, this, &QMView::onAssetBuilderError);
  assetBuilder->load();
}

void QMView::clearViewData() {
  disable();
  endBonds();
  clearKeyboardManager();
  clearComponents();
  if (spriteRipper) spriteRipper->destroySpriteRipper();
  spriteRipper = nullptr;
  drawFrom(nullptr);
  assetBuilder = nullptr;
  if (allowedToClearSoundManager) soundManager().clearSoundManager();
  backgroundAsset = nullptr;
  removeChildren();
}

void QMView::clearComponents() {
  disable();
  ComponentOwner::clearComponents();
}

void QMView::enableViewLoop() {
  addEventListener(stage::Event::ENTER_FRAME, this, &QMView::viewEnterFrameLoop);
}
void QMView::disableViewLoop() {
  removeEventListener(stage::Event::ENTER_FRAME, this, &QMView::viewEnterFrameLoop);
}
void QMView::viewEnterFrameLoop(stage::Event&) { animateComponents(); }

void QMView::createBackground(stage::LibraryClass* backgroundAssetClass) {
  if (!backgroundAssetClass) return QMLogger::error(QMError("backgroundAssetClass is NULL!"));
  backgroundAsset = BackgroundScaleTool::createBackground(backgroundAssetClass, getStageWidth(),
                                                          getStageHeight(), LayoutConsts::ORIG_ARTWORK_X_RES,
                                                          LayoutConsts::ORIG_ARTWORK_Y_RES);
  addChild(backgroundAsset);
}

stage::Ref<stage::LibraryClass> QMView::chooseRandomAsset(
    const std::vector<stage::Ref<stage::LibraryClass>>& assets) {
  return ArrayTool::chooseRandomElement(assets);
}

void QMView::ripAssets(std::span<const ExerciseAsset> assets) {
  for (const ExerciseAsset& asset : assets) {
    const stage::Ref<stage::LibraryClass> clip =
        assetBuilder ? assetBuilder->getRef(asset.key()) : art(asset.libraryClass);
    const double scale = ripScale(asset);
    switch (asset.kind) {
      case ExerciseAsset::BACKGROUND: createBackground(clip); break;
      case ExerciseAsset::SPRITE: spriteRipper->ripSprite(clip, asset.title, scale, scale); break;
      case ExerciseAsset::CLIP: spriteRipper->ripMovieClip(clip, asset.title, scale, scale); break;
      case ExerciseAsset::BUTTON: spriteRipper->ripButton(clip, asset.title, scale, scale); break;
    }
  }
}

double QMView::ripScale(const ExerciseAsset& asset) const { return asset.scale; }

void QMView::precacheSoundEffects() {
  using Effects = SoundEffectConsts;
  static constexpr ExerciseSound DEFAULT_EFFECTS[] = {
      {"SFX_ButtonRollOver", Effects::DEFAULT_BUTTON_ROLL_OVER},
      {"SFX_ButtonClick", Effects::DEFAULT_BUTTON_CLICK},
      {"SFX_PopupAlert", Effects::POPUP_ALERT},
      {"SFX_PopupError", Effects::POPUP_ERROR},
      {"SFX_PopupSuccess", Effects::POPUP_SUCCESS}};
  soundManager().addToSFXLibrary(DEFAULT_EFFECTS);
}

void QMView::addToVocalPlaylist(const stage::Ref<stage::Sound>& sound) {
  if (!sound) return;
  vocalPlaylistCompleteFunc_ = nullptr;
  soundManager().addToVocalPlaylist(sound);
}

void QMView::startPlayingVocalPlaylist() { soundManager().startPlayingVocalPlaylist(); }
void QMView::stopPlayingVocalPlaylist() { soundManager().stopPlayingVocalPlaylist(); }
void QMView::clearAllSoundEffectPlayers() { soundManager().clearAllSoundEffectPlayers(); }

void QMView::sendEvent(std::string_view action) { dispatchEvent(stage::Event(action, true)); }

void QMView::addToAccomplishmentsAr(const std::string& type, const stage::Value& value) {
  AccomplishmentVO::getInstance().addAccomplishment(type, value);
}

void QMView::sendAccomplishmentEvent(const std::string& accomplishmentName,
                                     const std::string& accomplishmentType) {
  const stage::Value& achieved = AccomplishmentVO::getInstance().getAccomplishmentsAr();
  if (achieved.isNone())
    return QMLogger::error(QMError("Tried to send an Accomplishment without adding one first!"));
  dispatchEvent(
      AccomplishmentEvent(accomplishmentName, achieved, UserVO::getInstance().id(), accomplishmentType));
}

}  // namespace common
