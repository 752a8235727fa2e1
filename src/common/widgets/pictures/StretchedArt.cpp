#include "common/widgets/pictures/StretchedArt.h"

#include "common/widgets/text/InputTextBackingComponent.h"
#include "stage/library/Library.h"

namespace common {

namespace {

using Rip = void (SpriteRipper::*)(stage::LibraryClass*, std::string_view, double, double, bool);

std::string nameOf(const std::string& className, double width, double height) {
  return className + "(" + stage::numberText(width) + "x" + stage::numberText(height) + ")";
}

std::string rip(SpriteRipper* ripper, Rip how, const std::string& className, const std::string& name,
                double width, double height) {
  if (const auto art = stage::Library::instance().find(className)) {
    const stage::Rectangle size = art->makeClip()->localBounds();
    (ripper->*how)(art, name, width / size.width, height / size.height, false);
  }
  return name;
}

}  // namespace

std::string StretchedArt::ripSprite(SpriteRipper* ripper, const std::string& className, double width,
                                    double height) {
  return rip(ripper, &SpriteRipper::ripSprite, className, nameOf(className, width, height), width, height);
}

std::string StretchedArt::ripInputBacking(SpriteRipper* ripper, const std::string& className,
                                          const std::string& focusClassName, double width, double height) {
  const std::string name = nameOf(className, width, height);
  rip(ripper, &SpriteRipper::ripMovieClip, className,
      name + InputTextBackingComponent::INPUT_TEXT_BACKING_DEFAULT, width, height);
  rip(ripper, &SpriteRipper::ripMovieClip, focusClassName,
      name + InputTextBackingComponent::INPUT_TEXT_BACKING_FOCUS, width, height);
  return name;
}

std::string StretchedArt::ripButton(SpriteRipper* ripper, const std::string& className, double width,
                                    double height) {
  return rip(ripper, &SpriteRipper::ripButton, className, nameOf(className, width, height), width, height);
}

}  // namespace common
