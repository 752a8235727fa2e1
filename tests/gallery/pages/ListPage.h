#pragma once

#include "common/records/FlashVarsVO.h"
#include "common/widgets/QMView.h"
#include "common/widgets/lists/Scrollbar.h"
#include "common/widgets/lists/VerticalListComponentTablet.h"
#include "gallery/Page.h"
#include "stage/library/Library.h"

namespace gallery {

// A list of 100 rows to drag, flick and choose from, a short one, and a text behind a scroll bar.
class ListPage : public Page {
 protected:
  void created() override { addChild(screen_); }
  ~ListPage() override { screen_->clearViewData(); }

 private:
  class Screen : public common::QMView {
   protected:
    void created() override {
      setFlashVarsVO(common::FlashVarsVO::getInstance());
      spriteRipper->ripButton(stage::Library::instance().find("SpaceKey"), "row", 0.8, 0.8);
      addList({60, 40}, 100);
      addList({520, 40}, 3);
      addText();
      addChild(chosen_);
      chosen_->setPlace(60, 675);
      addEventListener(common::VerticalListComponentShell::ITEM_SELECTED, this, &Screen::showChosen);
      enable();
    }

   private:
    void addList(stage::Point at, int rows) {
      const auto list = stage::make<common::VerticalListComponentTablet>();
      list->setupScrollPaneComponent(400, 600, 10, 10);
      list->setUnscaledScrollBarWidth(10);
      list->createScrollBar(0x2C4A6B, 0.6);
      for (int i = 1; i <= rows; ++i) {
        const auto row = stage::make<common::ButtonComponent>();
        row->setupButtonComponent(spriteRipper, "row", {}, "row " + std::to_string(i));
        row->setText("Row " + std::to_string(i), {.fontSize = 28, .fontColor = 0x4D2814});
        list->addToMe(row, 4);
      }
      list->setPlace(at.x, at.y);
      graphics().fillRounded({at.x, at.y, 400, 598}, 10, 10, 0xD8E4EC);
      addComponent(list);
    }

    void showChosen(const stage::Event& event) {
      chosen_->setText(
          dynamic_cast<common::VerticalListComponentShell&>(*event.target()).selectedComponent()->name());
    }

    void addText() {
      const auto text = stage::make<common::FteTextComponent>(0, 220);
      std::string story;
      for (int i = 0; i < 30; ++i) story += "The whale sings a song tonight. ";
      text->createTextFromString(story, {.fontSize = 22});
      const auto window = stage::make<stage::Container>();
      window->graphics().fillRectangle({960, 40, 240, 600}, 0);
      addChild(window);
      text->setPlace(970, 40);
      text->setMask(window);
      addComponent(text);

      const auto bar = stage::make<common::Scrollbar>();
      bar->setupScrollBar(spriteRipper, 600);
      bar->setPlace(1210, 40);
      addComponent(bar);
      bar->addEventListener(common::Scrollbar::EVENT_UPDATE_POSITION, this,
                            [text = text.get()](const stage::Event& event) {
                              const auto& moved = dynamic_cast<const common::CustomEvent&>(event);
                              text->setY(40 - moved.eventBody().toNumber() * (text->height() - 600));
                            });
    }

    stage::Ref<stage::TextLine> chosen_ =
        stage::make<stage::TextLine>("choose a row", stage::TextFormat{"cffOrvantSwis", 24, 0x404858});
  };

  stage::Ref<Screen> screen_ = stage::make<Screen>();
};

}  // namespace gallery
