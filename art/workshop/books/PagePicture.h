#pragma once

#include <string>
#include <vector>

#include "workshop/books/MovieParts.h"
#include "workshop/books/Placement.h"

namespace workshop {

// Draws the picture lines of one page or cover, from back to front.
class PagePicture {
 public:
  PagePicture(const Kit& kit, MovieParts& parts, pugi::xml_node group)
      : kit_(kit), parts_(parts), group_(group) {}

  void draw(const std::vector<std::string>& lines);
  // The colour of the paper for the words in this light.
  Colour paper() const { return paper_; }

 private:
  void drawPlace(const Placement& place);
  void lightUp(const KitPart& sky);
  void drawLand(const Look& look, const Placement& place, pugi::xml_node group);
  void drawThings(const Placement& placement);
  void drawThing(const Placement& placement, const Placement::Thing& thing);
  void drawLayers(Look look, pugi::xml_node group);
  void drawHeld(const Look& holder, const std::string& held, const char* layer, pugi::xml_node group);
  Look lookOf(const std::string& part, const Placement& placement) const;

  const Kit& kit_;
  MovieParts& parts_;
  pugi::xml_node group_;
  pugi::xml_node front_;
  Light light_;
  Colour paper_{255, 246, 227};
  bool hasGround_ = false;
};

}  // namespace workshop
