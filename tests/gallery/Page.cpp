/*
 * Gives pages two short cuts that make a line of text or a library clip, set it up and add it as a
 * child.
 */
#include "gallery/Page.h"

namespace gallery {

using namespace stage;

Ref<TextLine> Page::write(std::string_view text, Point at, double size, std::uint32_t colour) {
  auto line = make<TextLine>(text, TextFormat{"cffOrvantSwis", size, colour});
  line->setPlace(at.x, at.y);
  addChild(line);
  return line;
}

Ref<Clip> Page::place(std::string_view name, Point at, int frame, double scale) {
  const Ref<LibraryClass> art = Library::instance().find(name);
  if (!art) return nullptr;
  auto clip = art->makeClip();
  clip->goToFrame(frame);
  clip->setScale(scale);
  // Moves the origin so that the visible corner lands on the point: with bounds from -10 and scale
  // 2, x 100 becomes 120.
  clip->setPlace(at.x - scale * clip->localBounds().x, at.y - scale * clip->localBounds().y);
  addChild(clip);
  return clip;
}

}  // namespace gallery
