#include "stage/values/Xml.h"

#include <pugixml.hpp>
#include <sstream>

#include "stage/values/Text.h"

namespace stage {

namespace {

const std::string NO_TEXT;

void collect(const Xml& element, std::string_view name, std::vector<const Xml*>& found) {
  for (const Xml& child : element.children()) {
    if (child.name() == name) found.push_back(&child);
    collect(child, name, found);
  }
}

}  // namespace

// Turns the tree of the XML library into ours and back.
class XmlReader {
 public:
  static Xml read(const pugi::xml_node& node, int depth) {
    if (depth > Xml::MAX_DEPTH) throw XmlError("nested deeper than " + std::to_string(Xml::MAX_DEPTH));
    Xml element(text::repaired(node.name()));
    for (const pugi::xml_attribute& attribute : node.attributes())
      element.attributes_.emplace_back(text::repaired(attribute.name()), text::repaired(attribute.value()));
    std::string own;
    for (const pugi::xml_node& child : node.children()) {
      if (child.type() == pugi::node_element)
        element.children_.push_back(read(child, depth + 1));
      else if (child.type() == pugi::node_pcdata || child.type() == pugi::node_cdata)
        own += child.value();
    }
    element.text_ = text::trim(text::repaired(own));
    return element;
  }

  static void write(const Xml& element, pugi::xml_node parent) {
    pugi::xml_node node = parent.append_child(element.name_.c_str());
    for (const auto& [name, value] : element.attributes_) node.append_attribute(name.c_str()) = value.c_str();
    if (!element.text_.empty()) node.append_child(pugi::node_pcdata).set_value(element.text_.c_str());
    for (const Xml& child : element.children_) write(child, node);
  }
};

Xml::Xml(std::string_view name, std::string_view text) : name_(name), text_(text) {}

Xml Xml::parse(std::string_view document) {
  pugi::xml_document read;
  const pugi::xml_parse_result result = read.load_buffer(document.data(), document.size());
  if (!result)
    throw XmlError(std::string(result.description()) + " at byte " + std::to_string(result.offset));
  const pugi::xml_node root = read.document_element();
  for (pugi::xml_node next = root.next_sibling(); next; next = next.next_sibling())
    if (next.type() == pugi::node_element) throw XmlError("more than one root element");
  return XmlReader::read(root, 1);
}

const std::string& Xml::attribute(std::string_view name) const {
  for (const auto& [known, value] : attributes_)
    if (known == name) return value;
  return NO_TEXT;
}

std::vector<const Xml*> Xml::children(std::string_view name) const {
  std::vector<const Xml*> found;
  for (const Xml& child : children_)
    if (child.name_ == name) found.push_back(&child);
  return found;
}

std::vector<const Xml*> Xml::descendants(std::string_view name) const {
  std::vector<const Xml*> found;
  collect(*this, name, found);
  return found;
}

const Xml& Xml::child(std::string_view name) const {
  static const Xml none;
  const auto found =
      std::find_if(children_.begin(), children_.end(), [&](const Xml& each) { return each.name_ == name; });
  return found == children_.end() ? none : *found;
}

Xml& Xml::add(std::string_view name, std::string_view text) { return children_.emplace_back(name, text); }

std::string Xml::write() const {
  pugi::xml_document document;
  XmlReader::write(*this, document);
  std::ostringstream text;
  document.save(text, "  ", pugi::format_indent | pugi::format_no_declaration);
  return text.str();
}

}  // namespace stage
