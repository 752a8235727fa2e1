/*
 * Draws one turning page out of flat pictures, masks and strips of shade. The constructor builds
 * these parts once, around origins that suit the poses PageFold gives; after that show() only
 * moves and rotates them for each new place of the corner. The page and its folded-over side are
 * clipped to the spine's side of the fold, while the shade beyond the fold is clipped to the place
 * that the page leaves.
 */
#include "common/pages/PageTurn.h"

#include "stage/display/Snapshot.h"

namespace common {

PageTurn::PageTurn(const PageFold& fold, const stage::Rectangle& place, const stage::DisplayObject& page,
                   const stage::DisplayObject& otherSide)
    : fold_(fold) {
  const double width = place.width;
  const double height = place.height;
  // Its right edge runs through the origin, so a pose lays that edge along the fold. It reaches
  // 1.5 heights up and down so that it still covers the page when tilted.
  const stage::Rectangle keptSide{-3 * width, -1.5 * height, 3 * width, 3 * height};

  const auto picture = pictureOf(page);
  // pictureOf() has already placed the picture by the page's own bounds, so the place in the
  // spread is added to that.
  picture->setPlace(picture->x() + place.x, picture->y() + place.y);
  // The negative width makes it run left from the edge of the folded paper, outside it.
  const auto edge = shade(-width / 16, height);
  otherSide_->addChild(edge);
  otherSide_->addChild(pictureOf(otherSide));
  // A child of the other side, so that this mask moves and rotates with the paper.
  const auto paper = sheet({0, 0, width, height});
  otherSide_->addChild(paper);

  const auto along = [&](double shadeWidth) {
    const auto strip = shade(shadeWidth, keptSide.height);
    strip->setY(keptSide.y);
    return strip;
  };
  // Runs from the fold towards the spine, over the folded paper; the one below runs the other way,
  // over what is uncovered.
  shadeAbove_->addChild(along(-width / 8));
  shadeAbove_->setMask(paper);
  shadeBelow_->addChild(along(width / 12));
  const auto uncovered = sheet(place);
  shadeBelow_->setMask(uncovered);

  keptSide_ = sheet(keptSide);
  faces_->setMask(keptSide_);
  // The order is that of the paper: the page, its folded side over it, and the shade on top.
  for (stage::DisplayObject* part : {static_cast<stage::DisplayObject*>(picture.get()),
                                     static_cast<stage::DisplayObject*>(otherSide_.get()),
                                     static_cast<stage::DisplayObject*>(shadeAbove_.get())})
    faces_->addChild(part);
  addChild(uncovered);
  addChild(shadeBelow_);
  addChild(keptSide_);
  addChild(faces_);
}

// With pages of 300 by 400 turning forward and the corner at (400, 400), the fold stands upright
// at x 500 and the other side begins at (400, 0), so a strip of 100 of it is seen.
void PageTurn::show(stage::Point corner) {
  const PageFold::Pose fold = fold_.keptSide(corner);
  for (stage::Container* part : {keptSide_.get(), shadeAbove_.get(), shadeBelow_.get()}) pose(*part, fold);
  pose(*otherSide_, fold_.otherSide(corner));
}

stage::Ref<stage::Bitmap> PageTurn::pictureOf(const stage::DisplayObject& page) {
  const stage::Rectangle& box = page.localBounds();
  const auto buffer = stage::make<stage::PixelBuffer>(std::ceil(box.width), std::ceil(box.height));
  // Bounds need not begin at 0. A page whose box starts at x -5 is drawn 5 to the right, so that
  // nothing is cut off, and the bitmap is then placed at -5.
  stage::drawInto(*buffer, page, {1, 0, 0, 1, -box.x, -box.y});
  const auto bitmap = stage::make<stage::Bitmap>(buffer, true);
  bitmap->setPlace(box.x, box.y);
  return bitmap;
}

stage::Ref<stage::Bitmap> PageTurn::shade(double width, double height) {
  constexpr int STEPS = 32;
  const auto buffer = stage::make<stage::PixelBuffer>(STEPS, 1);
  for (int i = 0; i < STEPS; ++i) {
    const double part = 1 - (i + 0.5) / STEPS;
    // Black, with the alpha in the top byte: 67 in the first step, down to 0 in the last. The
    // square makes it fade quickly at first.
    buffer->pixels()[i] = static_cast<std::uint32_t>(70 * part * part) << 24;
  }
  buffer->changed();
  const auto bitmap = stage::make<stage::Bitmap>(buffer, true);
  // The single row of pixels is stretched to the size asked for. A negative width mirrors it about
  // x 0.
  bitmap->setScaleX(width / STEPS);
  bitmap->setScaleY(height);
  return bitmap;
}

void PageTurn::pose(stage::DisplayObject& object, const PageFold::Pose& pose) {
  object.setPlace(pose.place.x, pose.place.y);
  object.setRotation(pose.rotation);
}

stage::Ref<stage::Container> PageTurn::sheet(const stage::Rectangle& area) {
  const auto sheet = stage::make<stage::Container>();
  sheet->graphics().fillRectangle(area, 0);
  return sheet;
}

}  // namespace common
