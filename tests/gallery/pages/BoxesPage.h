/*
 * Shows how boxes arrange their parts: four rows and four columns, one for each style with its
 * name above, then a row and a column of words to drag. The fixed boxes hold the same three
 * squares, so that rows differ from each other only by their style, and columns likewise. A box is
 * filled before it gets its background and its place; the two draggable ones are enabled after
 * that.
 */
#pragma once

#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/FteTextComponent.h"
#include "gallery/Page.h"

namespace gallery {

// Rows and columns in all their styles, and two boxes whose parts can be dragged.
class BoxesPage : public Page {
 protected:
  void created() override {
    showRows();
    showColumns();
    showDraggable();
  }

 private:
  using QMAlignment = common::QMAlignment;

  // Hides the place of Page, which puts library clips; this one takes a box. The baseline of the
  // title lies 5 above the upper edge of the box.
  void place(common::BoxDraggable* box, stage::Point at, std::string_view title) {
    box->drawBackground();
    box->setPlace(at.x, at.y);
    addChild(box);
    write(title, {at.x, at.y - 5}, 13);
  }

  static void fill(common::Box& box) {
    // Unequal sizes make the alignment across the box visible too.
    for (const int size : {30, 50, 20}) {
      const auto part = stage::make<common::EmptyBox>(size, size);
      part->graphics().fillRounded({0, 0, double(size), double(size)}, 8, 8, 0x58A9D8);
      box.addComponent(part);
    }
  }

  void showRows() {
    double y = 30;
    for (const char* style : {QMAlignment::ALIGN_LEFT, QMAlignment::ALIGN_CENTRE_HORIZONTAL,
                              QMAlignment::ALIGN_RIGHT, QMAlignment::JUSTIFY_LEFT}) {
      const auto row = stage::make<common::HBox>(8, 300, 60);
      row->applyStyle(style);
      // The second style sets the other axis and is the same for each row.
      row->applyStyle(QMAlignment::ALIGN_CENTRE_VERTICAL);
      fill(*row);
      place(row, {20, y}, style);
      y += 85;
    }
  }

  void showColumns() {
    double x = 360;
    for (const char* style : {QMAlignment::ALIGN_TOP, QMAlignment::ALIGN_CENTRE_VERTICAL,
                              QMAlignment::ALIGN_BOTTOM, QMAlignment::JUSTIFY_TOP}) {
      const auto column = stage::make<common::VBox>(8, 140, 300);
      column->applyStyle(style);
      column->applyStyle(QMAlignment::ALIGN_CENTRE_HORIZONTAL);
      fill(*column);
      place(column, {x, 30}, style);
      x += 165;
    }
  }

  static stage::Ref<common::FteTextComponent> card(const std::string& word) {
    const auto text = stage::make<common::FteTextComponent>();
    text->createTextFromString(word, {.fontSize = 26, .fontColor = 0x2C4A6B});
    // Drawn after the text is made, since the card takes its size from the text.
    text->graphics().fillRounded({0, 0, text->width(), text->height()}, 12, 12, 0xF0D080);
    return text;
  }

  void showDraggable() {
    // The last argument, true, is given only to the two boxes whose parts can be dragged.
    const auto row = stage::make<common::HBox>(10, 620, 60, true);
    for (const char* word : {"the", "whale", "sings", "a", "song", "tonight"}) row->addComponent(card(word));
    place(row, {20, 420}, "drag a word");
    row->enableMe();

    const auto column = stage::make<common::VBox>(6, 220, 280, true);
    for (const char* word : {"first", "second", "third", "fourth", "last"}) column->addComponent(card(word));
    place(column, {1040, 30}, "drag a line");
    column->enableMe();
  }
};

}  // namespace gallery
