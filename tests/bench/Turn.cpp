#include "bench/Figures.h"
#include "common/pages/FlippingDoublePageContainer.h"
#include "common/records/FlashVarsVO.h"
#include "common/widgets/text/DefaultFonts.h"
#include "common/widgets/text/FteTextComponent.h"
#include "stage/Runtime.h"
#include "stage/library/Library.h"

namespace {

using stage::make;
using stage::Ref;

constexpr double SIZE = 600;

Ref<common::QMComponent> pageOf300Words(const std::vector<std::string>& words, std::size_t first) {
  const auto page = make<common::QMComponent>();
  page->graphics().fillRectangle({0, 0, SIZE, SIZE}, 0xFFFDF4);
  std::string text;
  for (std::size_t i = 0; i < 300; ++i) text += words[(first + i) % words.size()] + " ";
  const auto lines = make<common::FteTextComponent>(0, SIZE);
  lines->createTextFromString(text, {.fontSize = 14});
  page->addChild(lines);
  return page;
}

}  // namespace

void measureTurn() {
  stage::StartOptions options = stage::StartOptions::driven();
  options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
  stage::Runtime runtime(options);
  common::FlashVarsVO::getInstance().populateVO({.screenResolutionX = 1280, .screenResolutionY = 768});
  common::DefaultFonts();
  const std::vector<std::string> words = figures::differentWords();
  const auto ripper = make<common::SpriteRipper>();
  const auto corner = [&](const char* name) {
    ripper->ripMovieClip(stage::Library::instance().find(name), name, 0.3, 0.3);
    const auto button = make<common::PageFlipBtnComponent>();
    button->setupComponent(ripper, name);
    return button;
  };
  const auto book = make<common::FlippingDoublePageContainer>();
  book->setupComponent(SIZE, corner("PageFlipLeft"), corner("PageFlipRight"));
  for (std::size_t i = 0; i < 20; ++i) book->addPage(pageOf300Words(words, i * 50));
  runtime.stage().addChild(book);
  runtime.pass(500);

  stage::Pointer& pointer = runtime.input().pointer;
  constexpr int TURNS = 9;
  constexpr int FRAMES = 50;
  std::vector<double> first, later;
  double seconds = 0;
  for (int turn = 0; turn < TURNS; ++turn) {
    pointer.move({2 * SIZE - 20, SIZE - 20});
    first.push_back(figures::milliseconds([&] {
      pointer.press();
      figures::drawFrame(runtime);
    }));
    const double before = figures::processorSeconds();
    for (int frame = 0; frame < FRAMES; ++frame) {
      pointer.move({2 * SIZE - 20 - frame * 22, SIZE - 20 - frame * 5});
      later.push_back(figures::milliseconds([&] { figures::drawFrame(runtime); }));
    }
    seconds += figures::processorSeconds() - before;
    pointer.release();
    for (int frame = 0; frame < 60; ++frame) figures::drawFrame(runtime);
  }
  figures::print("first frame of a turning page of 300 words", figures::fastest(first), "ms");
  figures::print("a frame after it", figures::median(later), "ms");
  figures::print("processor time of such a frame", seconds / (TURNS * FRAMES) * 1000, "ms");
}
