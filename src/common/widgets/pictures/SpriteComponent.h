#pragma once

#include <optional>

#include "common/widgets/QMComponent.h"
#include "common/widgets/pictures/SpriteRipper.h"
#include "stage/display/Bitmap.h"

namespace common {

// What still and animated sprites have in common: one picture at a time out of a ripper that belongs to
// somebody else.
class SpriteComponent : public QMComponent {
 public:
  virtual void setupMe(SpriteRipper* spriteRipper);

  SpriteRipper* spriteRipper() const { return pictures(); }
  // The size of the shown picture in whole pixels.
  int skinWidth() const;
  int skinHeight() const;
  // Whether the picture has any colour at this point of the stage.
  virtual bool showsAnythingAt(const stage::Point& point) const;

  void clearComponentData() override;

 protected:
  // Keeps the old picture when the ripper has no such one.
  void showFrame(const FrameObject& frame, const stage::Point& offset = {});
  // None before the set-up and after the clearing.
  stage::Bitmap* bitmapSkin() const { return bitmapSkin_; }

 private:
  stage::Ref<stage::Bitmap> bitmapSkin_;
};

}  // namespace common
