/*
 * Reads the styles of a reading text from comma-separated records and finds the one that a
 * paragraph asks for. A record is read only if it has exactly the expected number of fields;
 * otherwise the error is logged and the next one is tried. A lookup falls back from the style
 * asked for to the body, and from there to built-in defaults, so it returns a style in every case.
 */
#include "comprehension/extract/ExtractStyle.h"

#include "common/tools/BooleanTool.h"
#include "common/tools/QMLogger.h"
#include "stage/values/Text.h"

namespace comprehension {

namespace {

constexpr struct {
  std::string_view link;
  const char* name;
} STYLES[] = {
    {"StyleTitle", "title"}, {"StyleBody", "body"}, {"StyleHeading", "heading"}, {"StyleQuote", "quote"}};

constexpr std::size_t FIELDS = 9;

// Relies on the caller's check of the field count, as it indexes without one. Only the five sizes
// are scaled: a font size of 20 and a line size of 26 at a scale of 0.5 become 10 and 13.
ExtractStyle read(const std::vector<std::string>& fields, double scale) {
  const auto size = [&](int field) { return stage::Value(fields[field]).toNumber() * scale; };
  return {.font = fields[0],
          .fontSize = size(1),
          .lineSize = size(2),
          .indent = size(3),
          .padding = size(4),
          .wordSpacing = size(5),
          .align = fields[6],
          .bold = common::BooleanTool::toBoolean(fields[7]),
          .italic = common::BooleanTool::toBoolean(fields[8])};
}

}  // namespace

ExtractStyles::ExtractStyles(const stage::Value& look, double scale) {
  for (const auto& [link, name] : STYLES) {
    const auto fields = stage::text::split(look.get(name).toText(), ",");
    if (fields.size() == FIELDS)
      styles_[name] = read(fields, scale);
    else
      common::QMLogger::error(common::QMError("Style does not exist or contains invalid/missing parameters"),
                              stage::Record{{"styleName", name}});
  }
  // If no heading was read, this makes one with the default values, so a heading does not fall
  // back to the body.
  styles_["heading"].isHeading = true;
}

const ExtractStyle& ExtractStyles::find(std::string_view link) const {
  // Static, because a reference to it is returned and must outlive the call.
  static const ExtractStyle BUILT_IN;
  for (const auto& style : STYLES)
    if (style.link == link) link = style.name;
  auto found = styles_.find(link);
  if (found == styles_.end()) found = styles_.find("body");
  return found == styles_.end() ? BUILT_IN : found->second;
}

}  // namespace comprehension
