#include "common/widgets/pictures/SpinnerComponent.h"

#include "common/tools/QMLogger.h"
#include "stage/library/Library.h"

namespace common {

void SpinnerComponent::setupSpinnerComponent(SpriteRipper* spriteRipper,
                                             const std::optional<stage::Point>& pos,
                                             std::string_view spinnerAssetName, bool hasAssetBeenRippedYet) {
  if (!hasAssetBeenRippedYet) {
    const char* asset = spinnerAssetName == SPINNER_ASSET_BLACK   ? "SpinnerBlackAsset"
                        : spinnerAssetName == SPINNER_ASSET_WHITE ? "SpinnerWhiteAsset"
                                                                  : nullptr;
    if (asset)
      spriteRipper->ripMovieClip(stage::Library::instance().find(asset), SPINNER_DEFAULT);
    else
      QMLogger::error(QMError("Switch not found"), stage::Record{{"spinnerAssetName", spinnerAssetName}});
  }
  setupAnimatedSpriteComponent(spriteRipper, SPINNER_DEFAULT, pos);
  setFrameSkip(FRAME_SKIP_2);
}

}  // namespace common
