#include "workshop/books/MovieParts.h"

#include <stdexcept>

namespace workshop {
namespace {

std::string keyOf(const Look& look) {
  std::string key = look.part + "." + look.pose + "/" + look.layer;
  for (const auto& choice : look.choices) key += " " + choice;
  for (const auto& [name, dye] : look.dyes) key += " " + name + "=" + dye;
  return key + look.light.tint.text() + look.light.haze.text() + std::to_string(look.light.thickness);
}

std::string listOf(const auto& names) {
  std::string list;
  for (const auto& [name, kind] : names) list += " " + name;
  return list.empty() ? " nothing" : list;
}

}  // namespace

pugi::xml_node MovieParts::use(const Look& look, pugi::xml_node group) {
  auto use = group.append_child("use");
  use.append_attribute("href") = ("#" + define(look)).c_str();
  return use;
}

void MovieParts::draw(const std::string& svg, const Light& light, pugi::xml_node group) {
  pugi::xml_document document;
  const auto parsed = document.load_string(("<g>" + svg + "</g>").c_str());
  if (!parsed) throw std::runtime_error(std::string("the drawing is no SVG: ") + parsed.description());
  Copy copy;
  copy.prefix = "own" + std::to_string(++drawings_) + "-";
  copy.light = light;
  copyChildren(document.document_element(), group, "", false, copy);
}

std::string MovieParts::define(const Look& look) {
  const auto [entry, isNew] = ids_.try_emplace(keyOf(look));
  if (!isNew) return entry->second;
  entry->second = "k" + std::to_string(ids_.size());
  Copy copy = prepare(look);
  copy.prefix = entry->second + "-";
  auto defs = svg_.child("defs");
  auto group = defs.append_child("g");
  group.append_attribute("id") = entry->second.c_str();
  const auto drawing = kit_.part(look.part).drawing();
  copyChildren(drawing, group, "", false, copy);
  copyLinked(drawing.child("defs"), defs, copy);
  return entry->second;
}

MovieParts::Copy MovieParts::prepare(const Look& look) const {
  const KitPart& part = kit_.part(look.part);
  Copy copy;
  copy.frame = part.frameOf(look.pose);
  copy.layer = look.layer;
  copy.light = look.light;
  for (const auto& choice : look.choices) {
    const auto offered = part.choices().find(choice);
    if (offered == part.choices().end())
      throw std::runtime_error(look.part + " has no choice \"" + choice + "\", only" +
                               listOf(part.choices()));
    copy.choices[offered->second] = choice;
  }
  for (const auto& [name, dye] : look.dyes) {
    if (!kit_.dyes().has(dye))
      throw std::runtime_error("no dye \"" + dye + "\", only " + kit_.dyes().names());
    copy.dyes[part.thingToDye(name)] = dye;
  }
  return copy;
}

bool MovieParts::stands(pugi::xml_node node, const Copy& copy) {
  if (!KitPart::standsIn(node, copy.frame)) return false;
  const std::string choice = node.attribute("data-choice").value();
  const auto chosen = copy.choices.find(choice.substr(0, choice.find(':')));
  if (choice.empty() || chosen == copy.choices.end())
    return std::string_view(node.attribute("display").value()) != "none";
  return choice.substr(choice.find(':') + 1) == chosen->second;
}

void MovieParts::copyChildren(pugi::xml_node from, pugi::xml_node to, const std::string& dye, bool glows,
                              Copy& copy) {
  for (const auto& child : from.children()) {
    const bool isTop = from.parent().type() == pugi::node_document;
    if (isTop && copy.layer != child.attribute("data-layer").value()) continue;
    if (child.type() == pugi::node_element && std::string_view(child.name()) != "defs" && stands(child, copy))
      copyNode(child, to, dye, glows, copy);
  }
}

void MovieParts::copyNode(pugi::xml_node from, pugi::xml_node to, std::string dye, bool glows, Copy& copy) {
  if (const auto own = copy.dyes.find(from.attribute("data-dye").value()); own != copy.dyes.end())
    dye = own->second;
  glows |= bool(from.attribute("data-glows"));
  auto node = to.append_child(from.name());
  for (const auto& attribute : from.attributes()) {
    const std::string_view name = attribute.name();
    if (name.starts_with("data-") || name == "display") continue;
    node.append_attribute(attribute.name()) = valueOf(attribute, dye, glows, copy).c_str();
  }
  if (const auto text = from.text()) node.text() = text.get();
  copyChildren(from, node, dye, glows, copy);
}

// What the copied shapes link to, and what that links to in its turn.
void MovieParts::copyLinked(pugi::xml_node drawing, pugi::xml_node to, Copy& copy) {
  std::set<std::string> copied;
  for (bool more = true; more;) {
    more = false;
    for (const auto& child : drawing.children()) {
      const std::string id = child.attribute("id").value();
      const auto link = copy.linked.find(id);
      if (link == copy.linked.end() || !copied.insert(id).second) continue;
      copyNode(child, to, link->second, false, copy);
      more = true;
    }
  }
}

std::string MovieParts::valueOf(const pugi::xml_attribute& attribute, const std::string& dye, bool glows,
                                Copy& copy) const {
  const std::string_view name = attribute.name();
  std::string value = attribute.value();
  if (name == "id") return copy.prefix + value;
  if (const auto mark = value.find('#'); mark != value.npos && (value.starts_with("url(") || mark == 0)) {
    if (name.ends_with("href") || value.starts_with("url(")) {
      const auto end = value.find(')');
      copy.linked.try_emplace(value.substr(mark + 1, end == value.npos ? end : end - mark - 1), dye);
      return value.insert(mark + 1, copy.prefix);
    }
  }
  if (name != "fill" && name != "stroke" && name != "stop-color") return value;
  const auto colour = Colour::read(value);
  if (!colour) return value;
  const Colour dyed = dye.empty() ? *colour : kit_.dyes().dyed(*colour, dye);
  return (glows ? dyed : copy.light.on(dyed)).text();
}

}  // namespace workshop
