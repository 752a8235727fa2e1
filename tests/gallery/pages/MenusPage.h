#pragma once

#include "common/widgets/menus/CurvedHorizontalGestureMenu.h"
#include "common/widgets/menus/VerticalGestureMenu.h"
#include "gallery/Page.h"

namespace gallery {

// Gesture menus: a curved strip, a column of rows that move by themselves, and short ones that don't.
class MenusPage : public Page {
 protected:
  void created() override {
    chosen_ = write("tap a tile", {40, 670}, 24);
    addStrip();
    addColumn();
    addShort();
    addEventListener(common::GestureMenu::EVENT_ITEM_SELECTED, this, &MenusPage::showChosen);
  }
  ~MenusPage() override {
    for (const auto& menu : menus_) menu->clearComponentData();
  }

 private:
  static constexpr std::uint32_t COLOURS[] = {0x58A9D8, 0xF0B840, 0x7CB860, 0xD8705C, 0x9A78C4};

  stage::Ref<common::QMComponent> tile(double width, double height, const std::string& title) {
    const auto made = stage::make<common::QMComponent>();
    made->graphics().fillRounded({0, 0, width, height}, 20, 20, COLOURS[tiles_++ % 5]);
    const auto text = stage::make<stage::TextLine>(title, stage::TextFormat{"cffOrvantSwis", 24, 0xFFFFFF});
    text->setPlace((width - text->width()) / 2, height / 2 + 8);
    made->addChild(text);
    return made;
  }

  void fill(common::GestureMenu& menu, int count, double width, double height) {
    for (int i = 1; i <= count; ++i) {
      const std::string title = std::to_string(i);
      menu.addItem(tile(width, height, title), title);
    }
  }

  void place(common::GestureMenu* menu, stage::Point at) {
    menu->setPlace(at.x, at.y);
    addChild(menu);
    menus_.push_back(menu);
  }

  void addStrip() {
    const auto strip = stage::make<common::CurvedHorizontalGestureMenu>(1200, 220, 20);
    strip->setPadding({15, 0});
    strip->setCurveCoeff(35);
    strip->setScaleCoeff(0.1);
    strip->setMaskBitmapYPos(-20);
    fill(*strip, 14, 160, 170);
    place(strip, {40, 40});
  }

  void addColumn() {
    const auto column = stage::make<common::VerticalGestureMenu>(700, 370, 12);
    for (int i = 0; i < 8; ++i) {
      const auto row = stage::make<common::HorizontalGestureMenu>(700, 100, 12);
      fill(*row, 9, 150, 100);
      column->addItem(row, {}, false);
    }
    place(column, {40, 260});
  }

  void addShort() {
    const auto row = stage::make<common::HorizontalGestureMenu>(460, 100, 12);
    fill(*row, 2, 150, 100);
    place(row, {780, 260});
    const auto column = stage::make<common::VerticalGestureMenu>(460, 250, 12);
    fill(*column, 2, 460, 80);
    place(column, {780, 380});
  }

  void showChosen(const common::CustomEvent& event) {
    const stage::Value& body = event.eventBody();
    chosen_->setText("tile " + body.get("tag").toText() + ", index " + body.get("index").toText());
  }

  int tiles_ = 0;
  std::vector<stage::Ref<common::GestureMenu>> menus_;
  stage::Ref<stage::TextLine> chosen_;
};

}  // namespace gallery
