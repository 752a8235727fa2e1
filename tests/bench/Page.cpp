#include "bench/Figures.h"
#include "common/widgets/text/DefaultFonts.h"
#include "common/widgets/text/FteTextComponent.h"
#include "stage/Runtime.h"

namespace {

constexpr int RUNS = 31;
constexpr std::size_t WORDS = 300;

std::string pageText() {
  const std::vector<std::string> words = figures::differentWords();
  std::string text;
  for (std::size_t i = 0; i < WORDS; ++i) text += words[i] + (i % 50 == 49 ? "\n" : " ");
  return text;
}

}  // namespace

void measurePage() {
  stage::Runtime runtime(stage::StartOptions::driven());
  common::DefaultFonts();
  const std::string text = pageText();
  const auto page = stage::make<common::FteTextComponent>(0, 500, true);
  const auto build = [&] { page->createTextFromString(text, {.fontSize = 20}); };
  build();

  std::vector<double> first, again, colours;
  for (int run = 0; run < RUNS; ++run) {
    stage::PictureCache::instance().clear();
    page->setText("");
    stage::Graveyard::empty();
    first.push_back(figures::milliseconds(build));
    stage::Graveyard::empty();
    again.push_back(figures::milliseconds(build));
    colours.push_back(figures::milliseconds([&] { page->correctState(); }));
    stage::Graveyard::empty();
  }
  figures::print("page of 300 new words, in three colours", figures::median(first), "ms");
  figures::print("the same page built again", figures::median(again), "ms");
  figures::print("its words turned green", figures::median(colours), "ms");
}
