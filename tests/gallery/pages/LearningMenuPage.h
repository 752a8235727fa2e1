#pragma once

#include "common/records/FlashVarsVO.h"
#include "gallery/Page.h"
#include "launcher/TrialMenu.h"
#include "launcher/menu/FreeLearningMenuView.h"
#include "launcher/records/App1LauncherVO.h"
#include "stage/input/PointerEvent.h"

namespace gallery {

// The learning menu with every subject and game. What leads out of it is only named.
class LearningMenuPage : public Page {
 protected:
  void created() override {
    launcher::App1LauncherVO::getInstance().populateVO({.passrate = 80, .incompleteTaskCount = 3});
    launcher::FreeLearningMenuVO::getInstance().resetVO();
    trial_ = stage::make<launcher::TrialMenu>();
    view_ = stage::make<launcher::FreeLearningMenuView>();
    view_->setFlashVarsVO(common::FlashVarsVO::getInstance());
    view_->setScale(HEIGHT / 768);
    addChild(view_);
    const auto window = stage::make<stage::Container>();
    window->graphics().fillRectangle({0, 0, 1280 * view_->scaleX(), HEIGHT}, 0);
    addChild(window);
    view_->setMask(window);
    view_->setupMe();
    for (const char* way : {launcher::FreeLearningMenuView::LAUNCH_EXERCISE,
                            launcher::FreeLearningMenuView::LOAD_CUSTOM_SPELLING,
                            launcher::FreeLearningMenuView::SHOP_BTN_CLICKED,
                            launcher::FreeLearningMenuView::TASK_MENU_BTN_CLICKED})
      view_->addEventListener(way, this, &LearningMenuPage::showWay);

    const auto back = write("back", {1190, 40}, 24);
    const auto button = stage::make<stage::Container>();
    button->setName("back");
    button->setHandCursor(true);
    button->addChild(back);
    addChild(button);
    button->addEventListener(stage::PointerEvent::CLICK, view_.get(),
                             &launcher::FreeLearningMenuView::onMenuBackBtn);
    way_ = write("", {20, 30});
  }
  ~LearningMenuPage() override { view_->clearViewData(); }

 private:
  void showWay(const stage::Event& event) { way_->setText(event.type()); }

  stage::Ref<launcher::TrialMenu> trial_;
  stage::Ref<launcher::FreeLearningMenuView> view_;
  stage::Ref<stage::TextLine> way_;
};

}  // namespace gallery
