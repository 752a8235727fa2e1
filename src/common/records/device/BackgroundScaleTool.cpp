/*
 * Draws a library clip, scaled and centred, into a bitmap of the stage's size, at half the width
 * and height where memory is short.
 */
#include "common/records/device/BackgroundScaleTool.h"

#include "common/records/QMStaticVars.h"
#include "common/tools/QMLogger.h"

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

  stage::Matrix matrix;
  matrix.scale(scale / shrink, scale / shrink);
  // A negative shift cuts both sides alike: a scaled source of 1200 on a stage of 1024 moves by
  // -88. With shrink 2 it is 600 on 512, so -44.
  matrix.translate((stageWidth - sourceWidth) / 2, (stageHeight - sourceHeight) / 2);
  const auto picture = bgAsset->makeClip()->document()->picture(1, stageWidth, stageHeight, matrix, true);
  const auto bitmap = stage::make<stage::Bitmap>(picture);
  // Brings the halved picture back to the stage's full size.
  bitmap->setScale(shrink);
  return bitmap;
}

}  // namespace common
