#pragma once

#include "common/tools/events/CustomEvent.h"
#include "common/widgets/avatar/AvatarAppearanceLoader.h"
#include "common/widgets/avatar/AvatarAssetLoader.h"
#include "common/widgets/avatar/AvatarComponent.h"
#include "common/widgets/avatar/AvatarSmokeComponent.h"

namespace common {

// The avatar of one user, as a screen places it. It shows what the server says that the avatar wears, and
// what its owner puts on it. Of several changes at once only the newest is drawn.
class AvatarManager : public QMComponent {
 public:
  // After each drawing, from the saved look on.
  static constexpr const char* AVATAR_UPDATE_COMPLETE = "AvatarManager.AvatarUpdateComplete";
  // A CustomEvent with the avatar's id: it was clicked.
  static constexpr const char* SHOW_AVATAR_PROFILE = "AvatarManager.ShowAvatarProfile";

  using Items = std::vector<stage::Ref<AvatarMainItemObject>>;

  AvatarManager() { isAnimated = true; }

  // Begins to load the saved look, and meanwhile shows the one that was known last. The size is relative to
  // the design size.
  void setupAvatarManager(SpriteRipper* spriteRipper, int avatarID, double rescaleAmount = 1,
                          bool showSilhouette = false, bool showShadow = false, bool isClickable = false);

  // Takes off what was put on since. The old drawing stays until the new one is there.
  void loadAppearanceFromServer();
  // The same, but loadAppearanceFromServer() is yet to be called.
  void expectAppearance();
  // Whether the avatar wears the saved look, with what was put on since.
  bool isAppearanceLoaded() const { return appearance_ == Appearance::LOADED; }

  // The avatar is shown so when it is set up again.
  void rememberLook() const;

  // An item without a name empties its type. Before the saved look is there the items wait for it; when it
  // could not be had it is asked for again.
  void addToAvatar(const Items& avatarMainItemObjsAr, bool showPuffOfSmoke = false);
  // The user owns the item from now on.
  void justPurchased(std::string_view itemType, std::string_view itemName);

  const AvatarItemMap& avatarMainItemObjsDict() const { return avatarMainItemObjsDict_; }
  // Empty when nothing of that type is worn.
  std::string retrieveItemNameForType(std::string_view itemType) const;

  void startPoseCycle() { avatarComponent_->startPoseCycle(); }
  void stopPoseCycle() { avatarComponent_->stopPoseCycle(); }

  void enableMe() override;
  void disableMe() override;
  void clearComponentData() override;

 private:
  enum class Appearance { MISSING, EXPECTED, LOADED };

  // In ms, and twice as long after each failure.
  static constexpr double FIRST_WAIT = 5000;

  void createAvatar(double rescaleAmount, bool showSilhouette, bool showShadow);
  void showRememberedLook();
  void onAppearanceFailed();
  void onAssetsFailed();
  void tryLater();
  void tryAgain();
  void onAppearanceLoaded(const CustomEvent& event);
  void assembleAvatar(const Items& avatarMainItemObjsAr);
  void addAllItemsToAvatar();
  void playPuffOfSmoke();
  void onAvatarClick();

  int avatarID_ = 0;
  double rescaleAmount_ = 1;
  bool isClickable_ = false;
  AvatarItemMap avatarMainItemObjsDict_;
  Appearance appearance_ = Appearance::MISSING;
  // Of what it wears.
  bool arePicturesMissing_ = false;
  std::uint64_t nextTry_ = 0;
  double timeToNextTry_ = FIRST_WAIT;
  // Put on before the saved look is there.
  Items waitingItems_;
  bool showPuffOfSmoke_ = false;
  // Pictures stay, also of what was taken off, so that a change of mind is quick.
  std::set<std::string> loadedKeys_;
  stage::Ref<AvatarComponent> avatarComponent_;
  stage::Ref<AvatarAppearanceLoader> appearanceLoader_ = stage::make<AvatarAppearanceLoader>();
  stage::Ref<AvatarAssetLoader> assetLoader_ = stage::make<AvatarAssetLoader>();
  stage::Ref<AvatarSmokeComponent> puffOfSmoke_;
};

}  // namespace common
