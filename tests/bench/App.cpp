#include <cstdio>

#include "bench/Figures.h"
#include "child/visit/Visit.h"

void typeFirstLetter() {
  visit::Visit visit(figures::realTime());
  visit.awaitObject("Username");
  for (const std::string before = visit.typedInto("Username"); visit.typedInto("Username") == before;) {
    visit.child().click("Username");
    visit.child().type("m");
  }
  std::fputs("typed", figures::output());
  std::fflush(figures::output());
}

void measureApp() {
  std::vector<double> times;
  for (int run = 0; run < 5; ++run) {
    std::FILE* child = nullptr;
    times.push_back(figures::milliseconds([&child] {
      child = figures::startAgain("--first-letter");
      std::fgetc(child);
    }));
    pclose(child);
  }
  figures::print("start of server and app to a typed letter", figures::fastest(times) / 1000, "s");
}
