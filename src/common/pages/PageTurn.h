#pragma once

#include "common/pages/PageFold.h"
#include "stage/display/Bitmap.h"
#include "stage/display/Container.h"

namespace common {

// Draws a page on its way to the other side of the spread. It shows pictures of the page and of its other
// side, since a page of text has hundreds of parts.
class PageTurn : public stage::Container {
 public:
  PageTurn(const PageFold& fold, const stage::Rectangle& place, const stage::DisplayObject& page,
           const stage::DisplayObject& otherSide);

  // The turning corner lies there.
  void show(stage::Point corner);

  // Dark at its left edge, and less and less so to the right; with a negative width the other way round.
  static stage::Ref<stage::Bitmap> shade(double width, double height);

 private:
  static stage::Ref<stage::Bitmap> pictureOf(const stage::DisplayObject& page);
  static void pose(stage::DisplayObject& object, const PageFold::Pose& pose);
  static stage::Ref<stage::Container> sheet(const stage::Rectangle& area);

  PageFold fold_;
  stage::Ref<stage::Container> keptSide_;
  stage::Ref<stage::Container> faces_ = stage::make<stage::Container>();
  stage::Ref<stage::Container> otherSide_ = stage::make<stage::Container>();
  // On the folded paper and on the page that comes to light, along the fold.
  stage::Ref<stage::Container> shadeAbove_ = stage::make<stage::Container>();
  stage::Ref<stage::Container> shadeBelow_ = stage::make<stage::Container>();
};

}  // namespace common
