#include "common/render/StretchedArt.h"

#include "common/text/inputtext/InputTextBackingComponent.h"
#include "stage/library/Library.h"

namespace common {

namespace {

using Rip = void (SpriteRipper::*)(stage::LibraryClass*, std::string_view, double, double, bool);

// Gives the name; each ending makes a frame or sequence of its own.
std::string rip(SpriteRipper* ripper, Rip how, const std::string& className, double width, double height,
                std::initializer_list<const char*> endings = {""}) {
  const std::string name = className + "(" + stage::numberText(width) + "x" + stage::numberText(height) + ")";
  const auto art = stage::Library::instance().find(className);
  if (!art) return name;
  const stage::Rectangle size = art->makeClip()->localBounds();
  for (const char* ending : endings)
    (ripper->*how)(art, name + ending, width / size.width, height / size.height, false);
  return name;
}

}  // namespace

std::string StretchedArt::ripSprite(SpriteRipper* ripper, const std::string& className, double width,
                                    double height) {
  return rip(ripper, &SpriteRipper::ripSprite, className, width, height);
}

std::string StretchedArt::ripInputBacking(SpriteRipper* ripper, const std::string& className, double width,
                                          double height) {
  return rip(ripper, &SpriteRipper::ripMovieClip, className, width, height,
             {InputTextBackingComponent::INPUT_TEXT_BACKING_DEFAULT,
              InputTextBackingComponent::INPUT_TEXT_BACKING_FOCUS});
}

std::string StretchedArt::ripButton(SpriteRipper* ripper, const std::string& className, double width,
                                    double height) {
  return rip(ripper, &SpriteRipper::ripButton, className, width, height);
}

}  // namespace common
