#include "common/render/StretchedArt.h"

#include "stage/library/Library.h"
#include "stage/values/Value.h"

namespace common {

namespace {

using Rip = void (SpriteRipper::*)(stage::LibraryClass*, std::string_view, double, double, bool);

std::string rip(SpriteRipper* ripper, Rip how, const std::string& className, double width, double height) {
  const std::string name = className + "(" + stage::numberText(width) + "x" + stage::numberText(height) + ")";
  const auto art = stage::Library::instance().find(className);
  if (!art) return name;
  const stage::Rectangle size = art->makeClip()->localBounds();
  (ripper->*how)(art, name, width / size.width, height / size.height, false);
  return name;
}

}  // namespace

std::string StretchedArt::ripSprite(SpriteRipper* ripper, const std::string& className, double width,
                                    double height) {
  return rip(ripper, &SpriteRipper::ripSprite, className, width, height);
}

std::string StretchedArt::ripMovieClip(SpriteRipper* ripper, const std::string& className, double width,
                                       double height) {
  return rip(ripper, &SpriteRipper::ripMovieClip, className, width, height);
}

std::string StretchedArt::ripButton(SpriteRipper* ripper, const std::string& className, double width,
                                    double height) {
  return rip(ripper, &SpriteRipper::ripButton, className, width, height);
}

}  // namespace common
