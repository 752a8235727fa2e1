#include <fstream>

#include "bench/Figures.h"
#include "stage/Runtime.h"
#include "stage/files/Folder.h"

namespace {

constexpr std::size_t FILES = 10'000;
constexpr int RUNS = 30;

}  // namespace

void measureCache() {
  const stage::Runtime runtime(stage::StartOptions::driven());
  const stage::Folder cache(stage::Device::instance().facts().storageFolder);
  cache.make("words");
  for (std::size_t number = 0; number < FILES; ++number)
    std::ofstream(cache.resolve("words/word-" + std::to_string(number * 7919 % FILES) + ".mp3"));

  std::vector<double> times;
  for (int run = 0; run < RUNS; ++run) {
    std::size_t found = 0;
    times.push_back(figures::milliseconds([&] { found = cache.list("words").size(); }));
    if (found != FILES) throw std::runtime_error("files got lost");
  }
  figures::print("listing 10,000 files of the cache", figures::fastest(times), "ms");
}
