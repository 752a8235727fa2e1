#include "workshop/books/PagePicture.h"

#include <sstream>
#include <stdexcept>

#include "workshop/books/Decimal.h"

namespace workshop {
namespace {

constexpr double MIDDLE = 234;
// What zooming leaves in its place.
constexpr double GROUND = 420;
// Figures keep most of their own colours, so that they stand out.
constexpr double LIGHT_ON_FIGURES = 0.4;
constexpr double SHADOW_FLATNESS = 0.16;

const std::set<std::string, std::less<>> WORDS_OF_PLACING = {"flip", "same", "afloat"};
const std::set<std::string, std::less<>> SETTINGS_OF_PLACING = {"turn", "up",    "far",
                                                                "zoom", "shift", "holding"};

Colour colourOf(const std::string& text, const Colour& otherwise) {
  return Colour::read(text).value_or(otherwise);
}

std::string transform(double x, double y, double turn, double scaleX, double scaleY) {
  std::string text = "translate(" + decimal(x) + " " + decimal(y) + ")";
  if (turn != 0) text += "rotate(" + decimal(turn) + ")";
  if (scaleX != 1 || scaleY != 1) text += "scale(" + decimal(scaleX) + " " + decimal(scaleY) + ")";
  return text;
}

}  // namespace

void PagePicture::draw(const std::vector<std::string>& lines) {
  auto whole = group_;
  group_ = whole.append_child("g");
  front_ = whole.append_child("g");
  std::string own;
  for (const auto& line : lines) {
    if (line.starts_with('<')) {
      own += line;
      continue;
    }
    if (!own.empty()) parts_.draw(std::exchange(own, ""), light_.softened(LIGHT_ON_FIGURES), group_);
    const Placement placement(line);
    if (placement.part() == "place")
      drawPlace(placement);
    else
      drawThings(placement);
  }
  if (!own.empty()) parts_.draw(own, light_.softened(LIGHT_ON_FIGURES), group_);
}

void PagePicture::drawPlace(const Placement& place) {
  if (place.words().empty()) throw std::runtime_error("which place?");
  Look look;
  look.part = place.words()[0];
  const KitPart& backdrop = kit_.part(look.part);
  Look sky;
  sky.part = "day";
  for (const auto& word : place.words())
    if (kit_.isLight(word))
      sky.part = word;
    else if (word != look.part && !WORDS_OF_PLACING.contains(word))
      look.choices.push_back(word);
  for (const auto& [name, value] : place.settings())
    if (!SETTINGS_OF_PLACING.contains(name)) look.dyes[name] = value;

  lightUp(kit_.part(sky.part));
  look.light = light_;
  hasGround_ = backdrop.setting("data-ground") != "none";
  if (backdrop.setting("data-sky") != "none") parts_.use(sky, group_);
  drawLand(look, place, group_);
  look.layer = "front";
  if (backdrop.hasLayer(look.layer)) drawLand(look, place, front_);
}

void PagePicture::lightUp(const KitPart& sky) {
  light_.tint = colourOf(sky.setting("data-tint"), light_.tint);
  light_.haze = colourOf(sky.setting("data-haze"), light_.haze);
  light_.thickness = sky.number("data-thickness", 0);
  paper_ = colourOf(sky.setting("data-paper"), paper_);
}

void PagePicture::drawLand(const Look& look, const Placement& place, pugi::xml_node group) {
  const double zoom = place.number("zoom", 1), across = place.says("flip") ? -zoom : zoom;
  const double x = MIDDLE + place.number("shift", 0) - MIDDLE * across;
  auto use = parts_.use(look, group);
  if (across != 1 || x != 0)
    use.append_attribute("transform") = transform(x, GROUND - GROUND * zoom, 0, across, zoom).c_str();
}

void PagePicture::drawThings(const Placement& placement) {
  for (const auto& thing : placement.things()) drawThing(placement, thing);
}

Look PagePicture::lookOf(const std::string& part, const Placement& placement) const {
  Look look;
  look.part = part;
  look.light = light_.softened(LIGHT_ON_FIGURES).hazier(placement.number("far", 0));
  for (const auto& word : placement.words())
    if (!WORDS_OF_PLACING.contains(word)) look.choices.push_back(word);
  return look;
}

void PagePicture::drawThing(const Placement& placement, const Placement::Thing& thing) {
  const KitPart& part = kit_.part(placement.part());
  Look look = lookOf(placement.part(), placement);
  look.pose = thing.pose;
  for (const auto& [name, value] : thing.settings)
    if (!SETTINGS_OF_PLACING.contains(name)) look.dyes[name] = value;

  const double shadow = part.number("data-shadow", 0) * thing.size;
  if (shadow > 0 && hasGround_ && !placement.says("afloat")) {
    auto ellipse = group_.append_child("ellipse");
    ellipse.append_attribute("cx") = decimal(thing.x).c_str();
    ellipse.append_attribute("cy") = decimal(thing.y).c_str();
    ellipse.append_attribute("rx") = decimal(shadow).c_str();
    ellipse.append_attribute("ry") = decimal(shadow * SHADOW_FLATNESS).c_str();
    ellipse.append_attribute("fill") = "#1F2A44";
    ellipse.append_attribute("fill-opacity") = ".18";
  }
  const std::string place =
      transform(thing.x, thing.y - placement.number("up", 0), placement.number("turn", 0),
                thing.flipped ? -thing.size : thing.size, thing.size);
  auto group = group_.append_child("g");
  group.append_attribute("transform") = place.c_str();
  const auto held = thing.settings.find("holding");
  if (held != thing.settings.end()) drawHeld(look, held->second, "behind", group);
  drawLayers(look, group);
  if (held != thing.settings.end()) drawHeld(look, held->second, "", group);
}

void PagePicture::drawLayers(Look look, pugi::xml_node group) {
  if (kit_.part(look.part).hasLayer("behind")) {
    look.layer = "behind";
    parts_.use(look, group);
    look.layer = "";
  }
  parts_.use(look, group);
}

// The holder's pose tells where its hand is: data-hand="x y angle".
void PagePicture::drawHeld(const Look& holder, const std::string& held, const char* layer,
                           pugi::xml_node group) {
  const KitPart& part = kit_.part(holder.part);
  const int frame = part.frameOf(holder.pose);
  for (const auto& pose : part.drawing().children("g")) {
    std::istringstream hand(pose.attribute("data-hand").value());
    double x = 0, y = 0, angle = 0;
    if (!KitPart::standsIn(pose, frame) || !(hand >> x >> y >> angle)) continue;
    const auto dot = held.find('.');
    Look look;
    look.part = held.substr(0, dot);
    look.pose = dot == held.npos ? "" : held.substr(dot + 1);
    look.light = holder.light;
    look.layer = layer;
    if (look.layer.empty() || kit_.part(look.part).hasLayer(look.layer))
      parts_.use(look, group).append_attribute("transform") = transform(x, y, angle, 1, 1).c_str();
    return;
  }
  throw std::runtime_error(holder.part + " cannot hold anything in this pose");
}

}  // namespace workshop
