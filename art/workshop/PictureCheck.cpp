#include "workshop/PictureCheck.h"

#include <fstream>
#include <pugixml.hpp>
#include <sstream>
#include <stdexcept>

#include "stage/library/ClipDocument.h"

namespace workshop {
namespace {

constexpr double WIDE_FROM = 600;
constexpr int MOST_WIDE_FRAMES = 4;

// Every word of six hexadecimal digits in a text.
std::set<std::string> coloursIn(std::istream&& text) {
  std::set<std::string> colours;
  for (std::string word; text >> word;) {
    while (!word.empty() && !std::isalnum(static_cast<unsigned char>(word.back()))) word.pop_back();
    if (word.size() == 6 && word.find_first_not_of("0123456789ABCDEF") == word.npos) colours.insert(word);
  }
  return colours;
}

// "#fa0" and "#FFAA00" as "FFAA00", "white" as "FFFFFF"; what is no colour as nothing.
std::string plainColour(std::string value) {
  if (value == "white") return "FFFFFF";
  if (value == "none" || value == "inherit" || value == "currentColor" || value.starts_with("url("))
    return {};
  if (value.starts_with('#')) value.erase(0, 1);
  if (value.size() == 3) value = {value[0], value[0], value[1], value[1], value[2], value[2]};
  for (char& digit : value) digit = char(std::toupper(static_cast<unsigned char>(digit)));
  return value;
}

struct ColourWalk : pugi::xml_tree_walker {
  static constexpr std::string_view PROPERTIES[] = {"fill", "stroke", "stop-color", "color"};
  std::set<std::string> found;

  void look(std::string_view property, const std::string& value) {
    const bool tellsColour =
        std::find(std::begin(PROPERTIES), std::end(PROPERTIES), property) != std::end(PROPERTIES);
    const auto colour = tellsColour ? plainColour(value) : "";
    if (!colour.empty()) found.insert(colour);
  }

  void lookInStyle(std::istringstream style) {
    for (std::string part; std::getline(style, part, ';');) {
      std::erase(part, ' ');
      const auto colon = part.find(':');
      if (colon != part.npos) look(part.substr(0, colon), part.substr(colon + 1));
    }
  }

  bool for_each(pugi::xml_node& node) override {
    for (pugi::xml_node above = node; above; above = above.parent())
      if (std::string_view(above.name()) == "mask") return true;
    for (const auto& attribute : node.attributes()) look(attribute.name(), attribute.value());
    lookInStyle(std::istringstream(node.attribute("style").value()));
    return true;
  }
};

std::string number(double value) {
  std::ostringstream text;
  text << value;
  return text.str();
}

bool fits(double is, double wanted, bool free) {
  return std::abs(is - wanted) <= (free ? 0.2 * std::abs(wanted) + 0.5 : 0.01);
}

void checkFrames(const Fact& fact, const stage::ClipDocument& clip, std::vector<std::string>& faults) {
  const int is = clip.frameCount();
  if (fact.frames && (is < fact.frames || (is > fact.frames && !fact.moreFrames)))
    faults.push_back(number(is) + " frames, not " + number(fact.frames) +
                     (fact.moreFrames ? " or more" : ""));
  if (!fact.frames && fact.moves() && is == 1) faults.push_back("does not move");
  if (!fact.frames && clip.bounds().width > WIDE_FROM && is > MOST_WIDE_FRAMES)
    faults.push_back(number(is) + " frames of so wide a picture take too much memory");
}

void checkLabels(const Fact& fact, const stage::ClipDocument& clip, std::vector<std::string>& faults) {
  for (const auto& wanted : fact.labels) {
    const auto is = std::find_if(clip.labels().begin(), clip.labels().end(),
                                 [&](auto& one) { return one.name == wanted.name; });
    if (is == clip.labels().end())
      faults.push_back("no label " + wanted.name);
    else if (wanted.frame && is->frame != wanted.frame)
      faults.push_back("label " + wanted.name + " on another frame");
  }
  for (const auto& is : clip.labels()) {
    const bool known =
        std::any_of(fact.labels.begin(), fact.labels.end(), [&](auto& one) { return one.name == is.name; });
    if (!known) faults.push_back("nobody asks for the label " + is.name);
  }
}

void checkPlace(const Fact& fact, const stage::ClipDocument& clip, std::vector<std::string>& faults) {
  const auto& is = clip.bounds();
  if (fact.width &&
      (!fits(is.width, fact.width, fact.sizeIsFree) || !fits(is.height, fact.height, fact.sizeIsFree)))
    faults.push_back("size " + number(is.width) + "x" + number(is.height) + ", not " + number(fact.width) +
                     "x" + number(fact.height));
  if (fact.origin == "any") return;
  const auto [x, y] = fact.originIn(is.width, is.height);
  const bool free = fact.sizeIsFree && fact.origin != "middle" && !fact.origin.empty();
  if (!fits(-is.x, x, free) || !fits(-is.y, y, free))
    faults.push_back("origin at (" + number(0 - is.x) + ", " + number(0 - is.y) + "), not (" + number(x) +
                     ", " + number(y) + ")");
}

}  // namespace

PictureCheck::PictureCheck(const std::filesystem::path& palette)
    : palette_(coloursIn(std::ifstream(palette))) {
  if (palette_.empty()) throw std::runtime_error("no palette: " + palette.string());
}

std::vector<std::string> PictureCheck::strangeColours(const Fact& fact,
                                                      const std::filesystem::path& picture) const {
  pugi::xml_document document;
  document.load_file(picture.c_str());
  ColourWalk walk;
  document.traverse(walk);
  const auto own = coloursIn(std::istringstream(fact.shows + " " + fact.place));
  std::vector<std::string> strange;
  for (const auto& colour : walk.found)
    if (!palette_.contains(colour) && !own.contains(colour))
      strange.push_back("colour off the palette: " + colour);
  return strange;
}

std::vector<std::string> PictureCheck::faultsOf(const Fact& fact,
                                                const std::filesystem::path& picture) const {
  auto faults = faultsOfForm(picture, &fact);
  const auto strange = strangeColours(fact, picture);
  faults.insert(faults.begin(), strange.begin(), strange.end());
  return faults;
}

std::vector<std::string> faultsOfForm(const std::filesystem::path& picture, const Fact* fact) {
  std::vector<std::string> faults;
  try {
    const auto clip = stage::ClipDocument::fromFile(picture);
    if (!fact) return faults;
    checkFrames(*fact, *clip, faults);
    checkLabels(*fact, *clip, faults);
    checkPlace(*fact, *clip, faults);
  } catch (const std::exception& fault) {
    faults.push_back(fault.what());
  }
  return faults;
}

}  // namespace workshop
