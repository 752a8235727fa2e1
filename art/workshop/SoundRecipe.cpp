/*
 * Reads a recipe line by line: the first word says what the line sets, and "tone" adds a layer
 * with its own pairs of words and numbers. Each line gets its own reader, which keeps the text so
 * that errors can quote it. Whatever a line leaves out keeps the default of the struct.
 */
#include "workshop/SoundRecipe.h"

#include <sstream>
#include <stdexcept>

namespace workshop {
namespace {

constexpr std::string_view SOURCES[] = {"sine", "round", "bell", "wood", "buzz", "noise", "crackle"};
constexpr double LONGEST = 120;

struct Words {
  std::istringstream text;
  std::string line;

  [[noreturn]] void fail(const std::string& what) const {
    throw std::runtime_error(what + " in the recipe's line \"" + line + "\"");
  }

  double number() {
    double value = 0;
    if (!(text >> value)) fail("a number is missing");
    return value;
  }

  // 880, or the name of a note such as A5 or F#4.
  double pitch() {
    text >> std::ws;
    if (!std::isalpha(text.peek())) return number();
    std::string note;
    text >> note;
    // The place of a letter is its number of semitones above C. A5 gives 9 - 9 + 12 = 12, thus
    // 880; F#4 gives 5 + 1 - 9 = -3, about 370.
    constexpr std::string_view names = "C D EF G A B";
    const auto step = names.find(note[0]);
    if (step == names.npos || !std::isdigit(static_cast<unsigned char>(note.back())))
      fail("no note: " + note);
    const int sharp = note.size() == 3 && note[1] == '#';
    return 440 * std::pow(2, (int(step) + sharp - 9 + 12 * (note.back() - '4')) / 12.0);
  }

  bool nextIs(std::string_view word) {
    const auto place = text.tellg();
    std::string next;
    if (text >> next && next == word) return true;
    // Reading the last word of a line marks the stream as ended; unless that is cleared first, the
    // word cannot be read again.
    text.clear();
    text.seekg(place);
    return false;
  }
};

SoundRecipe::Layer readLayer(Words& words) {
  using Layer = SoundRecipe::Layer;
  // The numbers are read in the order of the members: "vibrato 5 0.3" sets the rate to 5 and the
  // depth to 0.3.
  static const std::map<std::string, std::vector<double Layer::*>> values = {
      {"at", {&Layer::at}},
      {"for", {&Layer::length}},
      {"level", {&Layer::level}},
      {"attack", {&Layer::attack}},
      {"ring", {&Layer::ring}},
      {"width", {&Layer::width}},
      {"grains", {&Layer::grains}},
      {"vibrato", {&Layer::vibratoRate, &Layer::vibratoDepth}},
      {"tremolo", {&Layer::tremoloRate, &Layer::tremoloDepth}}};
  Layer layer;
  words.text >> layer.source;
  if (std::find(std::begin(SOURCES), std::end(SOURCES), layer.source) == std::end(SOURCES))
    words.fail("no such tone");
  for (std::string name; words.text >> name;) {
    if (name == "pitch") {
      // Both are set, so that the pitch stays level unless "to" follows.
      layer.pitch = layer.lastPitch = words.pitch();
      if (words.nextIs("to")) layer.lastPitch = words.pitch();
      // Playing divides by the pitch and raises the ratio of the two to a power, so both must be
      // above 0.
      if (!(layer.pitch > 0 && layer.lastPitch > 0)) words.fail("no pitch");
      continue;
    }
    const auto value = values.find(name);
    if (value == values.end()) words.fail("unknown word " + name);
    for (const auto member : value->second) layer.*member = words.number();
  }
  return layer;
}

}  // namespace

SoundRecipe::SoundRecipe(const std::string& text) {
  std::istringstream lines(text);
  for (std::string line; std::getline(lines, line);) {
    Words words{std::istringstream(line), line};
    std::string first;
    if (!(words.text >> first) || first[0] == '#') continue;
    if (first == "length")
      length = words.number();
    else if (first == "softer")
      softer = words.number();
    else if (first == "echo")
      echoDelay = words.number(), echoLevel = words.number();
    else if (first == "loop")
      loops = true;
    else if (first == "tone")
      layers.push_back(readLayer(words));
    else
      words.fail("unknown word " + first);
  }
  // Written as a negation, the test also refuses a length that is not a number.
  if (!(length > 0 && length <= LONGEST))
    throw std::runtime_error("the recipe's length is missing or too great");
}

}  // namespace workshop
