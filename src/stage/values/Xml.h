#pragma once

#include <stdexcept>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace stage {

// Why a text is no XML, and where.
class XmlError : public std::runtime_error {
  using std::runtime_error::runtime_error;
};

// An XML element with all that is in it. A plain value: it owns its children, a copy is a separate tree.
class Xml {
 public:
  static constexpr int MAX_DEPTH = 200;

  explicit Xml(std::string_view name = {}, std::string_view text = {});

  // The root element of a document. Throws an XmlError when the text is damaged or nested deeper than
  // MAX_DEPTH. Document types and their entities are not read.
  static Xml parse(std::string_view document);

  const std::string& name() const { return name_; }
  // The element's own text, without white space at its ends.
  const std::string& text() const { return text_; }
  // "" when there is no such attribute.
  const std::string& attribute(std::string_view name) const;

  const std::vector<Xml>& children() const { return children_; }
  // In document order. The pointers hold while this tree is unchanged.
  std::vector<const Xml*> children(std::string_view name) const;
  // Children, their children and so on, in document order.
  std::vector<const Xml*> descendants(std::string_view name) const;
  // The first child of this name, or an element without name, text and children.
  const Xml& child(std::string_view name) const;
  // The text of the first child of this name, "" when there is none.
  const std::string& text(std::string_view child) const { return this->child(child).text(); }

  // Adds a child and gives it, to be filled; the reference holds until the next one is added.
  Xml& add(std::string_view name, std::string_view text = {});

  // One element a line, two blanks a level, an element that holds only text on one line, no declaration.
  std::string write() const;

 private:
  friend class XmlReader;

  std::string name_;
  std::string text_;
  std::vector<std::pair<std::string, std::string>> attributes_;
  std::vector<Xml> children_;
};

}  // namespace stage
