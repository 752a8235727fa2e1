#pragma once

#include "gallery/Page.h"

namespace gallery {

// Clips of the art: frame by frame, at other sizes, turned, and playing.
class ClipsPage : public Page {
 protected:
  void created() override {
    place("CreaturesIsland", {800, 20}, 1, 0.9);
    double y = 30;
    for (const char* name :
         {"OkBtnAsset", "LoginMenuPopup.LoginButton", "SpinnerBlackAsset", "SuccessIconAsset_Default"}) {
      write(name, {30, y});
      double x = 30;
      for (int frame = 1, last = 1; frame <= last; ++frame) {
        const auto clip = place(name, {x, y + 12}, frame);
        if (!clip) break;
        x += clip->width() + 16;
        last = std::min(6, clip->frameCount());
      }
      y += 110;
    }
    write("sharp at every size and angle", {30, 490});
    double x = 30;
    for (const double scale : {0.5, 1.0, 1.6, 2.4}) {
      place("OkBtnAsset", {x, 510}, 1, scale);
      x += 122 * scale + 20;
    }
    for (int i = 0; i < 4; ++i) {
      const auto clip = place("OkBtnAsset", {850 + 105.0 * i, 590}, 1, 0.8);
      if (clip) clip->setRotation(-30 + 20 * i);
    }
    spinner_ = place("SpinnerBlackAsset", {770, 560}, 1, 1.5);
    addEventListener(stage::Event::ENTER_FRAME, this, &ClipsPage::onFrame);
  }

 private:
  void onFrame() {
    if (spinner_ && ++frames_ % 4 == 0) spinner_->goToFrame(spinner_->frame() % spinner_->frameCount() + 1);
  }

  stage::Ref<stage::Clip> spinner_;
  int frames_ = 0;
};

}  // namespace gallery
