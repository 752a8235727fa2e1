#pragma once

#include "stage/events/EventDispatcher.h"
#include "stage/net/BulkLoader.h"

namespace common {

// Asks the app server what an avatar wears. One answer at a time: a new load takes the place of the one
// before.
class AvatarAppearanceLoader : public stage::EventDispatcher {
 public:
  // A CustomEvent with the list of AvatarMainItemObject, all owned.
  static constexpr const char* APPEARANCE_LOADED = "AvatarAppearanceLoader.AppearanceLoaded";
  static constexpr const char* APPEARANCE_FAILED = "AvatarAppearanceLoader.AppearanceFailed";

  void startLoad(int avatarID);
  // Ends the load without an answer.
  void dispose();

 private:
  void onComplete();
  void onError(const stage::ErrorEvent& event);

  stage::Ref<stage::BulkLoader> loader_;
};

}  // namespace common
