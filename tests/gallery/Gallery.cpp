/*
 * Shows one page at a time; arrows and keys all end in show. The title and the arrows are made
 * once and stay, while each turn drops the old page and makes a new one. As show writes into the
 * title, the title must exist before the first call.
 */
#include "gallery/Gallery.h"

#include "stage/input/KeyboardEvent.h"
#include "stage/input/Keys.h"
#include "stage/input/PointerEvent.h"

namespace gallery {

using namespace stage;

void Gallery::created() {
  graphics().fillRectangle({0, 0, Page::WIDTH, Page::HEIGHT}, 0xF4F1E8);
  graphics().fillRectangle({0, Page::HEIGHT, Page::WIDTH, 68}, 0x2C4A6B);
  title_ = make<TextLine>("", TextFormat{"cffOrvantSwis", 28, 0xFFFFFF});
  addChild(title_);
  addArrow("previous", 60, -1);
  addArrow("next", Page::WIDTH - 60, 1);
  show(0);
  addEventListener(Event::ADDED_TO_STAGE, this,
                   [this] { stage()->addEventListener(KeyboardEvent::KEY_DOWN, this, &Gallery::onKey); });
}

void Gallery::addArrow(std::string_view name, double x, int step) {
  auto arrow = make<Container>();
  arrow->setName(name);
  arrow->setHandCursor(true);
  arrow->graphics().fillCircle({0, 0}, 24, 0xF0B840);
  // The sign of the step mirrors the triangle: its tip lies at 9 for 1 and at -9 for -1.
  arrow->graphics().fill({{{9.0 * step, 0}, {-6.0 * step, -11}, {-6.0 * step, 11}}}, 0x2C4A6B);
  arrow->setPlace(x, Page::HEIGHT + 34);
  arrow->addEventListener(PointerEvent::CLICK, this, [this, step] { show(page_ + step); });
  addChild(arrow);
}

void Gallery::show(int page) {
  const int count = static_cast<int>(PAGES.size());
  // Adding count first keeps the remainder from being negative: of 29 pages, -1 gives 28, the
  // last.
  page_ = (page + count) % count;
  removeChild(shown_);
  shown_ = PAGES[page_].make();
  // At the bottom, so that title and arrows stay above the page.
  addChildAt(shown_, 0);
  title_->setText(std::string(PAGES[page_].title) + "  " + std::to_string(page_ + 1) + "/" +
                  std::to_string(count));
  title_->setPlace((Page::WIDTH - title_->width()) / 2, Page::HEIGHT + 44);
}

void Gallery::onKey(Event& event) {
  const int code = dynamic_cast<KeyboardEvent&>(event).keyCode();
  if (code == keys::LEFT) show(page_ - 1);
  if (code == keys::RIGHT) show(page_ + 1);
}

}  // namespace gallery
