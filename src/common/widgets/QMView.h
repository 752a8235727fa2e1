#pragma once

#include <span>

#include "common/widgets/TypingView.h"
#include "stage/display/Bitmap.h"
#include "stage/events/Callback.h"
#include "stage/sound/Sound.h"

namespace common {

class AssetBuilder;
struct ExerciseAsset;
class FlashVarsVO;

// Base of every screen and popup; for who owns what see QMComponent. A screen tells its mediator by events
// that bubble out of it, and the mediator calls its public operations. It sends no notifications itself.
class QMView : public TypingView {
 public:
  // A picture that the screen is built from is missing.
  static constexpr const char* ASSET_BUILDER_ERROR = "QuillmoorView.assetBuilderError";

  QMView();

  // Its entry in ViewNamesConsts, by which the lobby mediator chooses the mediator.
  virtual std::string_view viewName() const { return {}; }

  // To be called before the screen is added to the display.
  virtual void setFlashVarsVO(const FlashVarsVO& flashVarsVO);

  // Components and frame loop on or off. Screens that replace them call the base, which remembers the wish:
  // reactivate() enables only what was enabled.
  virtual void enable();
  virtual void disable();
  // The app goes to the background and comes back, and its sound with it.
  virtual void deactivate();
  virtual void reactivate();
  virtual void setToOfflineMode() {}
  virtual void setToOnlineMode() {}

  // Makes the sound effects known that the screen plays. Its mediator calls it; screens with effects of their
  // own add them after those of the base.
  virtual void precacheSoundEffects();

  // Finds the classes that the screen is built from. Screens with an asset builder set it here and call the
  // base, which loads it; onStoreClassDefsSuccessful() follows within this call. The mediator calls it.
  virtual void setupAssetBuilder();
  stage::Ref<AssetBuilder> assetBuilder;

  // Ends the screen; its owner then takes it off the display. Screens that hold more than their components
  // release it here and call the base.
  virtual void clearViewData();

 protected:
  ~QMView() override;

  void clearComponents() override;

  virtual void onStoreClassDefsSuccessful() {}

  void enableViewLoop();
  void disableViewLoop();
  // Runs in every frame while the loop is on.
  virtual void viewEnterFrameLoop(stage::Event& event);

  // Fills the stage with a picture drawn for a canvas of 1280 × 768. To be made before the other children.
  virtual void createBackground(stage::LibraryClass* backgroundAssetClass);
  // One of them, none of an empty list.
  static stage::Ref<stage::LibraryClass> chooseRandomAsset(
      const std::vector<stage::Ref<stage::LibraryClass>>& assets);

  // Makes the background, and has the ripper draw the rest. The classes come from the asset builder, if there
  // is one, which reports those that are missing.
  void ripAssets(std::span<const ExerciseAsset> assets);
  // For pictures whose size depends on more than the table.
  virtual double ripScale(const ExerciseAsset& asset) const;

  Ground ground() override { return {this, translatePoint(0, 0)}; }

  static void scaleMCChildren(stage::Container* container) { ScaleTool::scaleMCChildren(container); }
  static void centreMC(DisplayObject* object) { ScaleTool::centreMC(object); }
  static void centreXMC(DisplayObject* object) { ScaleTool::centreXMC(object); }
  static void centreYMC(DisplayObject* object) { ScaleTool::centreYMC(object); }
  static void alignMCToLeft(DisplayObject* object, double offset = 0) {
    ScaleTool::alignMCToLeft(object, offset);
  }
  static void alignMCToRight(DisplayObject* object, double offset = 0) {
    ScaleTool::alignMCToRight(object, offset);
  }
  static void alignMCToTop(DisplayObject* object, double offset = 0) {
    ScaleTool::alignMCToTop(object, offset);
  }
  static void alignMCToBottom(DisplayObject* object, double offset = 0) {
    ScaleTool::alignMCToBottom(object, offset);
  }

  // Voices: add the sounds, then set what is to follow their end, then start. Adding forgets what was set.
  void addToVocalPlaylist(const stage::Ref<stage::Sound>& sound);
  void setVocalPlaylistCompleteFunc(const stage::Callback<>& func) { vocalPlaylistCompleteFunc_ = func; }
  void startPlayingVocalPlaylist();
  void stopPlayingVocalPlaylist();
  virtual void onVocalPlaylistComplete() { vocalPlaylistCompleteFunc_(); }
  void clearAllSoundEffectPlayers();

  // A plain bubbling event.
  void sendEvent(std::string_view action);

  // Add what was achieved (see AccomplishmentVO), then send it all; without a type it is a game's.
  void addToAccomplishmentsAr(const std::string& type, const stage::Value& value);
  void sendAccomplishmentEvent(const std::string& accomplishmentName,
                               const std::string& accomplishmentType = {});

  const FlashVarsVO* flashVarsVO = nullptr;
  // The screen's own; it ends with the screen.
  stage::Ref<SpriteRipper> spriteRipper;
  stage::Ref<stage::Bitmap> backgroundAsset;
  // False for what stands beside the present screen, whose sounds must go on when it ends.
  bool allowedToClearSoundManager = true;

 private:
  void onAssetBuilderError() { sendEvent(ASSET_BUILDER_ERROR); }

  stage::Callback<> vocalPlaylistCompleteFunc_;
  bool enabled_ = false;
};

}  // namespace common
