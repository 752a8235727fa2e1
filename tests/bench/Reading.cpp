#include "bench/Figures.h"
#include "child/visit/Visit.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/tools/Singletons.h"
#include "common/widgets/text/ComprehensionFonts.h"
#include "comprehension/extract/ExtractManager.h"

namespace {

constexpr int RUNS = 5;
constexpr int LONGEST_TEXT = 611;

// None of its words has been drawn before.
double layOut(const stage::Value& text) {
  common::Singletons::reset();
  common::FlashVarsVO::getInstance().populateVO(
      {.screenResolutionX = 1280, .screenResolutionY = 768, .playingOnComputer = true});
  const stage::Runtime runtime(stage::StartOptions::driven());
  common::ComprehensionFonts();
  const auto ripper = stage::make<common::SpriteRipper>();
  return figures::milliseconds([&] { comprehension::ExtractManager(ripper).generateExtract(text); });
}

}  // namespace

void measureReading() {
  common::Singletons::reset();
  stage::Value text;
  {
    visit::Visit visit(stage::StartOptions::driven());
    visit.signIn("mia", "otterhat");
    const double time = figures::milliseconds([&] {
      visit.openWorksheet(LONGEST_TEXT);
      visit.awaitObject("CompreExitButton");
    });
    figures::print("an exercise of questions stands after", time, "ms");
    text = common::CompreModuleVO::getInstance().extract;
  }
  std::vector<double> times;
  for (int run = 0; run < RUNS; ++run) times.push_back(layOut(text));
  figures::print("its text is laid out in", figures::median(times), "ms");
}
