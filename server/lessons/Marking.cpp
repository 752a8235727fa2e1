#include "server/lessons/Marking.h"

#include <cmath>

namespace {

struct Trophy {
  double shareOfPassRate;
  const char* name;
  int credits;
};

constexpr Trophy trophies[] = {
    {1, "trophyGoldAward", 10}, {0.75, "trophySilverAward", 5}, {0.5, "trophyBronzeAward", 2}};
constexpr int creditsWithoutTrophy = 1;

}  // namespace

Mark markExercise(int correct, int outOf, int passRate) {
  const int percent = outOf == 0 ? 0 : static_cast<int>(std::lround(100.0 * correct / outOf));
  for (const Trophy& trophy : trophies) {
    if (percent >= trophy.shareOfPassRate * passRate) return {percent, trophy.name, trophy.credits, percent};
  }
  return {percent, "trophyNoAward", creditsWithoutTrophy, percent};
}
