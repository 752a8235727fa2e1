#include "bench/Figures.h"
#include "books/BookView.h"
#include "books/BooksModuleVO.h"
#include "common/records/DownloadedAssetsVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/tools/consts/BookConsts.h"
#include "common/widgets/text/DefaultFonts.h"
#include "launcher/records/BooksMenuVO.h"
#include "launcher/shelf/BooksMenuView.h"
#include "launcher/shelf/MenuJson.h"
#include "stage/Runtime.h"
#include "stage/library/Library.h"

namespace {

using namespace stage;

constexpr double FRAME = Loop::STEP;

// Nothing of it has been drawn yet.
struct Reading {
  Reading() {
    common::Singletons::reset();
    common::FlashVarsVO::getInstance().populateVO(
        {.screenResolutionX = 1280, .screenResolutionY = 768, .playingOnComputer = true});
    common::DefaultFonts();
    runtime.pass(100);
    category = launcher::MenuJson::getInstance().findCategory(common::BookConsts::CREATURES);
    launcher::BooksMenuVO::getInstance().currentCategory = category;
  }

  static StartOptions options() {
    StartOptions options = StartOptions::driven();
    options.display = StartOptions::Display::HIDDEN_WINDOW;
    return options;
  }

  // Until its picture is there.
  template <class View>
  double open(const Ref<View>& view) {
    return figures::milliseconds([&] {
      view->setFlashVarsVO(common::FlashVarsVO::getInstance());
      runtime.stage().addChild(view);
      view->setupMe();
      runtime.pass(FRAME);
      runtime.picture();
    });
  }

  Runtime runtime{options()};
  Value category;
};

void measureShelf() {
  Reading reading;
  const auto shelf = make<launcher::BooksMenuView>();
  figures::print("the shelf of all creatures stands after", reading.open(shelf), "ms");

  Pointer& pointer = reading.runtime.input().pointer;
  constexpr int DRAGS = 8;
  constexpr int FRAMES = 30;
  double seconds = 0;
  for (int drag = 0; drag < DRAGS; ++drag) {
    pointer.move({1000, 500});
    pointer.press();
    const double before = figures::processorSeconds();
    for (int i = 0; i < FRAMES; ++i) {
      pointer.move({1000.0 - i * 20, 500});
      reading.runtime.pass(FRAME);
    }
    seconds += figures::processorSeconds() - before;
    pointer.release();
    reading.runtime.pass(400);
  }
  figures::print("processor time of that shelf, dragged at 60 frames a second",
                 seconds / (DRAGS * FRAMES * FRAME / 1000) * 100, "% of a core");
  shelf->clearViewData();
}

// The longest of some, with the reading of its file.
void measureOpening() {
  double longest = 0;
  for (int index = 0; index < 5; ++index) {
    Reading reading;
    const Value book = reading.category.get("books").items().at(index);
    const std::string& file = book.get("swf").text();
    books::BooksModuleVO::getInstance().book = book;
    const auto view = make<books::BookView>();
    const double reads = figures::milliseconds([&] {
      common::DownloadedAssetsVO::getInstance().addSwfObject(
          file,
          make<Clip>(ClipDocument::fromFile(Library::instance().dataFolder() +
                                            "/served/support2/global/1point7/books/bookpages/" + file)));
    });
    longest = std::max(longest, reads + reading.open(view));
    view->clearViewData();
  }
  figures::print("a picture book stands open after", longest, "ms");
}

}  // namespace

void measureBooks() {
  measureShelf();
  measureOpening();
}
