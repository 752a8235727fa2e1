/*
 * Checks a parsed SVG document in three passes and throws at the first breach. SizeCheck comes
 * first, since its limit on nesting also bounds how deep the recursion of the later passes goes
 * through children. checkElements then removes foreign and descriptive elements and holds the
 * others to the permitted names and values. DrawingCost runs last, on what is left, and adds up
 * how much would be drawn once links, dashes and enlargements are followed.
 */
#include "stage/library/ClipRules.h"

#include <charconv>
#include <pugixml.hpp>
#include <stdexcept>

#include "stage/library/ClipText.h"

namespace stage {

using namespace clipText;

namespace {

constexpr int MOST_ELEMENTS = 50'000;
constexpr int DEEPEST_NESTING = 24;
constexpr double LARGEST_GROWTH = 200;
constexpr double LARGEST_FONT = 1000;
constexpr double SHORTEST_DASHES = 1;
// A mask, clip path or see-through element is drawn on a sheet of its own; it costs as much as so many
// shapes.
constexpr int COST_OF_A_SHEET = 20;

// Any other element is refused. That includes the style element, whose rules would set properties
// that the checks of attributes and style lists do not see.
const std::set<std::string_view> DRAWING_ELEMENTS = {
    "svg",     "g",    "defs",  "path", "rect", "circle", "ellipse",        "line",           "polyline",
    "polygon", "text", "tspan", "use",  "stop", "mask",   "linearGradient", "radialGradient", "clipPath"};
const std::set<std::string_view> WORDS_ABOUT_THE_DRAWING = {"title", "desc", "metadata"};
const std::set<std::string_view> SHEETS = {"mask", "clip-path", "opacity"};

struct SizeCheck : pugi::xml_tree_walker {
  int elements = 0;
  bool for_each(pugi::xml_node& node) override {
    // The walk also counts text between the elements, so the limit here is twice the one for what
    // is drawn.
    if (++elements > 2 * MOST_ELEMENTS) fail("the document has too many elements after", node.name());
    if (depth() > DEEPEST_NESTING) fail("the document nests too deep at", node.name());
    return true;
  }
};

std::string_view withoutUnit(std::string_view value) {
  return value.ends_with("px") ? value.substr(0, value.size() - 2) : value;
}

void checkFontSize(std::string_view value) {
  // "12" and "12px" pass. For "2em" numbers() itself throws, as it finds no number in "em".
  const auto size = numbers(withoutUnit(value));
  if (size.size() != 1 || size[0] < 0 || size[0] > LARGEST_FONT) fail("not a font size in pixels:", value);
}

double lengthOf(std::string_view dashes) {
  double sum = 0;
  if (dashes != "none")
    for (const double length : numbers(dashes)) sum += length;
  return sum;
}

void checkDashes(std::string_view value) {
  if (value != "none" && lengthOf(value) < SHORTEST_DASHES) fail("dashes too short to be seen:", value);
}

void checkLink(std::string_view value) {
  if (!value.starts_with('#')) fail("a link leaves the document:", value);
}

void refuse(std::string_view value) {
  if (value != "none") fail("filters, and fonts and transforms in one word, are not part of a clip:", value);
}

// Numbers with an exponent or more than five digits make lines that never end.
void checkNumbers(std::string_view value) {
  int digits = 0;
  bool afterPoint = false;
  for (size_t i = 0; i < value.size(); ++i) {
    const bool isDigit = value[i] >= '0' && value[i] <= '9';
    // In "1e5" the e follows a digit and stands before another, so it is refused; "1em" passes,
    // and so does "1e-5", which is small.
    const bool isExponent = digits && (value[i] | 32) == 'e' && i + 1 < value.size() &&
                            (value[i + 1] == '+' || std::isdigit(static_cast<unsigned char>(value[i + 1])));
    // Digits behind a point make no number larger, so 0.1234567 passes while 123456 does not.
    if (isExponent || (digits > 5 && !afterPoint)) fail("a number is too large in", value);
    if (isDigit)
      ++digits;
    else
      digits = 0, afterPoint = value[i] == '.';
  }
  // The loop looks at a run of digits only on the character after it, so a run that ends the text
  // is checked here.
  if (digits > 5 && !afterPoint) fail("a number is too large in", value);
}

void checkProperty(std::string_view name, std::string_view value) {
  // The font shorthand is refused because it could bring in a size that checkFontSize would not
  // see.
  static const std::map<std::string_view, void (*)(std::string_view)> rules = {
      {"href", checkLink}, {"xlink:href", checkLink},    {"filter", refuse},
      {"font", refuse},    {"font-size", checkFontSize}, {"stroke-dasharray", checkDashes}};
  const auto rule = rules.find(name);
  if (rule != rules.end()) rule->second(value);
  const bool isName = name == "id" || name == "class" || name == "style" || name.starts_with("data-");
  const bool isForEditors = name.find(':') != name.npos || name.starts_with("xmlns");
  // A value with # is left out, since a colour such as #123456 would look like a number of six
  // digits.
  if (!isName && !isForEditors && value.find('#') == value.npos) checkNumbers(value);
}

void checkStyle(std::string_view style) {
  // Escapes and comments could hide a name or a mark from the plain split at ; and : below.
  if (style.find('\\') != style.npos || style.find("/*") != style.npos)
    fail("a style is more than a list:", style);
  while (!style.empty()) {
    auto value = next(style, ";");
    const auto name = next(value, ":");
    // growthOf reads only the transform attribute, so an enlargement in a style would go
    // uncounted.
    if (name == "transform") fail("a transform belongs into its own attribute:", value);
    checkProperty(name, trimmed(value));
  }
}

void checkElements(pugi::xml_node parent) {
  for (auto child = parent.first_child(); child;) {
    // Fetched before the child may be removed, because a removed node can no longer lead to its
    // sibling.
    const auto next = child.next_sibling();
    const std::string_view name = child.name();
    // A removed element goes with all that is in it, and none of that is checked.
    if (name.find(':') != name.npos || WORDS_ABOUT_THE_DRAWING.contains(name)) {
      parent.remove_child(child);
    } else if (child.type() == pugi::node_element) {
      if (!DRAWING_ELEMENTS.contains(name)) fail("not part of a clip:", name);
      // The root's parent is the document, which has no parent itself; for a deeper element this
      // test is true.
      if (name == "svg" && parent.parent()) fail("a drawing inside the drawing:", name);
      for (const auto& attribute : child.attributes()) checkProperty(attribute.name(), attribute.value());
      checkStyle(child.attribute("style").value());
      checkElements(child);
    }
    child = next;
  }
}

// About the way that a pen makes along a path or from point to point; rather too long than too short.
double wayOfPen(std::string_view path) {
  // Both axes are summed apart, which is never shorter than the straight line. "M10 10H50" gives
  // 10 + 10 + 40 = 60, although only 40 is drawn. The points of a polygon have no letters, so the
  // M set here makes them count as places.
  double way = 0;
  double last[] = {0, 0};
  char command = 'M';
  int axis = 0;
  while (!path.empty()) {
    double number = 0;
    const auto [end, error] = std::from_chars(path.data(), path.data() + path.size(), number);
    if (error != std::errc{}) {
      if (std::isalpha(static_cast<unsigned char>(path.front()))) {
        command = path.front();
        // V takes only y values and H only x values, so the axis is set by the letter and does not
        // alternate for them.
        axis = (command | 32) == 'v';
      }
      path.remove_prefix(1);
      continue;
    }
    path.remove_prefix(static_cast<std::size_t>(end - path.data()));
    // Capital letters give places, so the distance from the last place counts; small letters give
    // offsets. A is left out because its numbers include radii and flags, so they count in full.
    const bool isPlace = command >= 'B' && command <= 'Z';
    way += std::abs(isPlace ? number - std::exchange(last[axis], number) : number);
    if ((command | 32) != 'h' && (command | 32) != 'v') axis = 1 - axis;
  }
  return way;
}

double outlineOf(const pugi::xml_node& shape) {
  const auto number = [&](const char* name) { return std::abs(shape.attribute(name).as_double()); };
  // Attributes that a shape lacks count as 0, so one sum serves all shapes. A circle of radius 10
  // gives 70, a little more than its true outline of about 63.
  return wayOfPen(shape.attribute("d").value()) + wayOfPen(shape.attribute("points").value()) +
         2 * (number("width") + number("height")) + 7 * (number("r") + number("rx") + number("ry")) +
         number("x1") + number("x2") + number("y1") + number("y2");
}

// Of an attribute or a style, "" when the element has neither.
std::string_view propertyOf(const pugi::xml_node& node, std::string_view name) {
  // The style is searched first, because in CSS it wins over the attribute of the same name.
  std::string_view style = node.attribute("style").value();
  while (!style.empty()) {
    auto value = next(style, ";");
    if (next(value, ":") == name) return trimmed(value);
  }
  return node.attribute(name.data()).value();
}

// What drawing an element costs with all that it points to: a short document can ask for billions of shapes,
// or for letters as large as a town.
class DrawingCost {
 public:
  // The ids are gathered before any cost is worked out, since a link may point to an element
  // further down.
  explicit DrawingCost(const pugi::xml_node& root) { collect(root); }

  struct Cost {
    int elements = 1;
    double growth = 1;
    // False as long as the element is still being added up.
    bool isKnown = false;
  };

  // `dashes`: the length of the pattern in which the element around it draws its lines, 0 without one.
  Cost of(const pugi::xml_node& node, double dashes = 0) {
    const std::string_view pattern = propertyOf(node, "stroke-dasharray");
    if (!pattern.empty()) dashes = lengthOf(pattern);
    // The same element can be reached under different dash patterns and then costs differently, so
    // the pattern is part of the key. Storing each result means an element used a thousand times
    // is worked out once per pattern.
    const auto [entry, isNew] = costs_.try_emplace({node.hash_value(), dashes});
    // An entry that exists but is not yet known belongs to an element further up this very chain
    // of calls, so following it would never end.
    if (!isNew && !entry->second.isKnown) fail("an element uses itself:", node.name());
    if (!isNew) return entry->second;
    Cost cost;
    // Each repeat of the pattern counts as an element: an outline of 70 with a pattern of 7 adds
    // 10. The cap keeps the conversion to int in range and is still high enough for add() to
    // refuse it.
    if (dashes > 0) add(cost, {static_cast<int>(std::min(outlineOf(node) / dashes, MOST_ELEMENTS + 1.0))});
    for (const auto& child : node.children()) add(cost, of(child, dashes));
    for (const auto& attribute : node.attributes()) {
      if (SHEETS.contains(attribute.name())) add(cost, {COST_OF_A_SHEET});
      // A use of a plain path costs 2, itself and the path, so chains of uses multiply here as
      // they do when drawn.
      if (const auto target = targetOf(attribute)) add(cost, of(target, dashes));
    }
    // Growth multiplies from the inside out: scale(10) inside scale(30) makes 300 and is refused,
    // though each alone would pass.
    cost.growth *= growthOf(node);
    if (cost.growth > LARGEST_GROWTH) fail("too much enlarged:", node.name());
    cost.isKnown = true;
    return costs_[{node.hash_value(), dashes}] = cost;
  }

 private:
  void collect(const pugi::xml_node& node) {
    // The first element with an id keeps it. The keys point into the document's own text, so the
    // document must not change while this object is in use.
    if (const auto id = node.attribute("id")) named_.try_emplace(id.value(), node);
    for (const auto& child : node.children()) collect(child);
  }

  // Of href="#name" and url(#name).
  pugi::xml_node targetOf(const pugi::xml_attribute& attribute) const {
    std::string_view value = attribute.value();
    const auto link = value.find("url(");
    const bool isLink = link != value.npos || std::string_view(attribute.name()).ends_with("href");
    const auto mark = isLink ? value.find('#', link == value.npos ? 0 : link) : value.npos;
    if (mark == value.npos) return {};
    value.remove_prefix(mark + 1);
    // The name ends at a bracket or quote, so url('#a') and href="#a" both give a.
    const auto found = named_.find(next(value, ")'\""));
    // A link to nothing gives an empty node, which of() passes over without cost.
    return found == named_.end() ? pugi::xml_node{} : found->second;
  }

  static double growthOf(const pugi::xml_node& node) {
    double growth = 1, largestKey = 1;
    eachMove(node.attribute("transform").value(),
             [&](std::string_view name, const std::vector<double>& numbers) {
               // Shrinking counts as 1 and cannot make up for growth: scale(0.1) scale(50) counts
               // as 50, not 5.
               growth *= std::max(1.0, growthBy(name, numbers));
             });
    std::string_view keys = node.attribute("data-keys").value();
    while (!keys.empty()) {
      auto key = next(keys, ";");
      next(key, " \t\r\n");
      eachMove(key, [&](std::string_view name, const std::vector<double>& numbers) {
        // Keys follow each other in time and do not multiply, and a value between two keys is
        // never beyond the larger one, so the largest key is enough.
        largestKey = std::max(largestKey, growthBy(name, numbers));
      });
    }
    return growth * largestKey;
  }

  static double growthBy(std::string_view name, const std::vector<double>& numbers) {
    double largest = 1;
    // Only the first four numbers of a matrix enlarge; the last two just move.
    const size_t count = name == "scale" ? 2 : name == "matrix" ? 4 : 0;
    for (size_t i = 0; i < std::min(count, numbers.size()); ++i)
      largest = std::max(largest, std::abs(numbers[i]));
    // A skew stretches without any large number in it: skewX(45) counts as about 2.
    if (name.starts_with("skew") && !numbers.empty()) largest += std::abs(std::tan(numbers[0] * 0.0174533));
    return largest;
  }

  static void add(Cost& cost, const Cost& more) {
    cost.elements += more.elements;
    // Neighbours do not enlarge each other, so the largest counts and not the product.
    cost.growth = std::max(cost.growth, more.growth);
    // Checked after each step, so the sum stops long before an int could overflow.
    if (cost.elements > MOST_ELEMENTS) throw std::runtime_error("the document draws too many elements");
  }

  std::map<std::pair<size_t, double>, Cost> costs_;
  std::map<std::string_view, pugi::xml_node> named_;
};

}  // namespace

void applyClipRules(pugi::xml_document& document) {
  SizeCheck size;
  document.traverse(size);
  checkElements(document);
  // The result is not needed; what matters is that of() throws when a limit is passed.
  DrawingCost(document).of(document);
}

}  // namespace stage
