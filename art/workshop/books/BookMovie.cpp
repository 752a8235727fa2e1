#include "workshop/books/BookMovie.h"

#include <sstream>
#include <stdexcept>

#include "workshop/books/Decimal.h"
#include "workshop/books/PagePicture.h"
#include "workshop/books/PageWords.h"

namespace workshop {
namespace {

// The book as an object on the shelf: its cover, with the pages showing below and to the right.
constexpr std::string_view BINDING = R"(
<g>
  <rect x="5" y="5" width="189" height="169" rx="5" fill="#1F2A44" fill-opacity=".18"/>
  <rect x="3" y="1" width="189" height="170" rx="6" fill="#7A4E2A"/>
  <rect x="8" y="5" width="181" height="163" rx="3" fill="#FFF6E3"/>
  <path d="M10 166.5H188M10 164H188" stroke="#DDBB82" stroke-width="1" fill="none"/>
</g>)";
constexpr double COVER_SCALE = 0.4;

std::string textOf(const pugi::xml_document& document) {
  std::ostringstream text;
  document.save(text, "", pugi::format_raw | pugi::format_no_declaration, pugi::encoding_utf8);
  return text.str();
}

pugi::xml_node beginSvg(pugi::xml_document& document, const char* viewBox) {
  auto svg = document.append_child("svg");
  svg.append_attribute("xmlns") = "http://www.w3.org/2000/svg";
  svg.append_attribute("viewBox") = viewBox;
  svg.append_child("defs");
  return svg;
}

void drawPage(const Book& book, std::size_t index, const Kit& kit, MovieParts& parts, pugi::xml_node page) {
  const auto& content = book.pages[index];
  const PageWords words(content.words, book.youngestAge(), content.wordsBelow);
  auto group = page.append_child("g");
  if (content.wordsBelow)
    group.append_attribute("transform") = ("translate(0 " + decimal(-words.height()) + ")").c_str();
  PagePicture picture(kit, parts, group);
  picture.draw(content.picture);
  words.draw(picture.paper(), int(index) + 1, page);
}

}  // namespace

std::string pageMovie(const Book& book, const Kit& kit) {
  pugi::xml_document document;
  auto svg = beginSvg(document, "0 0 468 468");
  svg.append_attribute("data-frames") = int(book.pages.size());
  MovieParts parts(kit, svg);
  for (std::size_t i = 0; i < book.pages.size(); ++i) {
    auto page = svg.append_child("g");
    page.append_attribute("data-show") = int(i) + 1;
    try {
      drawPage(book, i, kit, parts, page);
    } catch (const std::exception& fault) {
      throw std::runtime_error("page " + std::to_string(i + 1) + ": " + fault.what());
    }
  }
  return textOf(document);
}

std::string coverPicture(const Book& book, const Kit& kit) {
  pugi::xml_document document;
  auto svg = beginSvg(document, "0 0 205 175");
  svg.append_buffer(BINDING.data(), BINDING.size());
  auto clip = svg.child("defs").append_child("clipPath");
  clip.append_attribute("id") = "cover";
  auto edge = clip.append_child("rect");
  for (const auto& [name, value] : {std::pair{"x", 3}, {"y", 1}, {"width", 185}, {"height", 162}, {"rx", 6}})
    edge.append_attribute(name) = value;
  auto window = svg.append_child("g");
  window.append_attribute("clip-path") = "url(#cover)";
  auto picture = window.append_child("g");
  picture.append_attribute("transform") =
      ("translate(2 " + decimal(163 - 468 * COVER_SCALE) + ")scale(" + decimal(COVER_SCALE) + ")").c_str();
  MovieParts parts(kit, svg);
  try {
    PagePicture(kit, parts, picture).draw(book.cover.picture);
  } catch (const std::exception& fault) {
    throw std::runtime_error(std::string("cover: ") + fault.what());
  }
  auto spine = window.append_child("path");
  spine.append_attribute("d") = "M3 0H13V170H3Z";
  spine.append_attribute("fill") = "#1F2A44";
  spine.append_attribute("fill-opacity") = ".28";
  return textOf(document);
}

}  // namespace workshop
