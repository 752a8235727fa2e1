#pragma once

#include "common/records/FlashVarsVO.h"
#include "common/widgets/popups/PopupShell.h"
#include "gallery/Page.h"

namespace gallery {

// Shows popups side by side, smaller and without the screen around them. They work.
class PopupsPage : public Page {
 protected:
  PopupsPage(int columns, double scale) : columns_(columns), scale_(scale) {}

  void show(const stage::Ref<common::PopupShell>& popup, double frameHeight = 345) {
    popup->setFlashVarsVO(common::FlashVarsVO::getInstance());
    popup->setupMe();
    const auto frame = stage::make<stage::Container>();
    frame->setScale(scale_);
    frame->setPlace(12 + (count_ % columns_ * 700 - left()) * scale_,
                    10 + (count_ / columns_ * 360 - top(frameHeight)) * scale_);
    ++count_;
    const auto window = stage::make<stage::Container>();
    window->graphics().fillRectangle({left(), top(frameHeight), 690, frameHeight}, 0);
    frame->addChild(window);
    frame->addChild(popup);
    popup->setMask(window);
    addChild(frame);
  }

 private:
  static double left() { return (common::FlashVarsVO::getInstance().screenResolutionX() - 690) / 2; }
  static double top(double height) {
    return (common::FlashVarsVO::getInstance().screenResolutionY() - height) / 2;
  }

  int columns_;
  double scale_;
  int count_ = 0;
};

}  // namespace gallery
