/*
 * Compares a finished WAV file with its recipe and its fact, and returns a line for each mismatch,
 * none if all fits. An unreadable recipe or sound throws instead.
 */
#include "workshop/SoundCheck.h"

#include <fstream>
#include <sstream>

#include "workshop/Samples.h"

namespace workshop {
namespace {

constexpr double LOUDNESS_TOLERANCE = 0.5;  // dB
constexpr double LOUDEST_EDGE = -40;        // dB

std::string decibels(const std::string& what, double is) {
  std::ostringstream text;
  text.precision(3);
  text << what << ": " << is << " dB";
  return text.str();
}

}  // namespace

std::vector<std::string> faultsOfSound(const Fact& fact, const std::filesystem::path& recipeFile,
                                       const std::filesystem::path& soundFile) {
  std::ostringstream text;
  text << std::ifstream(recipeFile).rdbuf();
  const SoundRecipe recipe(text.str());
  const Samples sound = Samples::readWav(soundFile);
  std::vector<std::string> faults;
  // A free size allows a fifth either way: 2 s may be 1.6 to 2.4. A loop is measured after its
  // ends are joined, so its recipe must be an eighth longer than what is kept needs: 8 s for 7.
  const double tolerance = fact.sizeIsFree ? 0.2 * fact.seconds : 0.001;
  if (std::abs(sound.seconds() - fact.seconds) > tolerance)
    faults.push_back("lasts " + std::to_string(sound.seconds()) + " s, not " + std::to_string(fact.seconds));
  // Silence is intended here, and its loudness would miss any goal.
  if (recipe.layers.empty()) return faults;
  const double wanted = Samples::COMMON_LOUDNESS - recipe.softer;
  if (std::abs(sound.loudness() - wanted) > LOUDNESS_TOLERANCE)
    faults.push_back(decibels("loudness", sound.loudness()));
  if (sound.peak() > Samples::HIGHEST_PEAK + 0.01) faults.push_back(decibels("peak", sound.peak()));
  // A loop runs on at full level across its ends.
  if (!recipe.loops && sound.edge() > LOUDEST_EDGE)
    faults.push_back(decibels("hard start or end", sound.edge()));
  return faults;
}

}  // namespace workshop
