#pragma once

#include "stage/values/Value.h"

namespace comprehension {

// How one kind of paragraph of a reading text is set. Sizes are in design units.
struct ExtractStyle {
  std::string font = "cffMinionPro";
  double fontSize = 20;
  double lineSize = 26;
  // Of a paragraph's first line; of every line when there is a padding.
  double indent = 0;
  double padding = 0;
  double wordSpacing = 0;
  std::string align = "AlignLeft";
  bool bold = false;
  bool italic = false;
  // A heading does not stand on the last line of a page.
  bool isHeading = false;
};

// The four styles of a text.
class ExtractStyles {
 public:
  // From the text's own record of its look. A style that can't be read is reported and left out.
  ExtractStyles(const stage::Value& look, double scale);

  // By the link of a paragraph ("StyleQuote"), or its plain name; the body's for an unknown one.
  const ExtractStyle& find(std::string_view link) const;
  const ExtractStyle& title() const { return find("title"); }
  const ExtractStyle& heading() const { return find("heading"); }
  const ExtractStyle& body() const { return find("body"); }

 private:
  std::map<std::string, ExtractStyle, std::less<>> styles_;
};

}  // namespace comprehension
