#pragma once

#include "stage/display/Container.h"

namespace stage {

// The root of all that is on display. Its size is fixed for the run; a window of another size shows it
// scaled. Everything that bubbles arrives here, and the Application's "activate", "deactivate" and "exiting"
// do too.
class Stage : public Container {
 public:
  Stage(int width, int height);

  double width() const override { return stageWidth_; }
  double height() const override { return stageHeight_; }
  int stageWidth() const { return stageWidth_; }
  int stageHeight() const { return stageHeight_; }
  Rectangle area() const { return {0, 0, width(), height()}; }

  // Kept and read back; the runtime always runs at 60 frames a second, unscaled, from the top left.
  double frameRate = 60;
  std::string quality = "medium";
  std::string scaleMode = "noScale";
  std::string alignment = "TL";

 protected:
  ~Stage() override;

 private:
  static void leave(Container& container);

  int stageWidth_;
  int stageHeight_;
};

}  // namespace stage
