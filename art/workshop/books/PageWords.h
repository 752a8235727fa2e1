#pragma once

#include <pugixml.hpp>
#include <string>
#include <vector>

#include "workshop/books/Colour.h"

namespace workshop {

// The printed words of a page: lines broken by the widths of the face, on a strip of paper along the upper or
// the lower edge of the page.
class PageWords {
 public:
  // Young readers get larger letters. Throws when the words don't fit.
  PageWords(const std::string& words, int age, bool below);

  // How much of the page the paper takes.
  double height() const { return height_; }
  void draw(const Colour& paper, int page, pugi::xml_node group) const;

  // The width of a line; the weight as in SVG.
  static double widthOf(const std::string& text, const char* face, double size);

 private:
  double size_;
  bool below_;
  double height_ = 0;
  std::vector<std::string> lines_;
};

}  // namespace workshop
