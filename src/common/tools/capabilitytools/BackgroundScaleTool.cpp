#include "common/tools/capabilitytools/BackgroundScaleTool.h"

#include "common/specialmodel/QMStaticVars.h"
#include "common/tools/QMLogger.h"
#include "stage/display/Snapshot.h"

namespace common {

stage::Ref<stage::Bitmap> BackgroundScaleTool::createBackground(stage::LibraryClass* bgAsset, int stageWidth,
                                                                int stageHeight, int sourceWidth,
                                                                int sourceHeight, bool isIpad1) {
  if (!bgAsset) {
    QMLogger::error(QMError("bgAsset is NULL!"));
    return nullptr;
  }
  const double scale = QMStaticVars::scaleAmount();
  const int shrink = isIpad1 ? 2 : 1;
  sourceWidth = stage::toInteger(sourceWidth * scale) / shrink;
  sourceHeight = stage::toInteger(sourceHeight * scale) / shrink;
  stageWidth /= shrink;
  stageHeight /= shrink;

  const auto source = stage::make<stage::PixelBuffer>(sourceWidth, sourceHeight, false, 0xFFFFFFFF);
  stage::Matrix matrix;
  matrix.scale(scale / shrink, scale / shrink);
  stage::drawInto(*source, *bgAsset->makeClip(), matrix);

  const auto result = stage::make<stage::PixelBuffer>(stageWidth, stageHeight);
  const stage::Rectangle middle{(sourceWidth - stageWidth) / 2.0, (sourceHeight - stageHeight) / 2.0,
                                static_cast<double>(stageWidth), static_cast<double>(stageHeight)};
  result->copyPixels(*source, middle, {});
  const auto bitmap = stage::make<stage::Bitmap>(result);
  bitmap->setScale(shrink);
  return bitmap;
}

}  // namespace common
