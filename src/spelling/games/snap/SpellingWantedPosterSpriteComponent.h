#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/text/FteTextComponent.h"

namespace spelling {

// The wanted poster, which slides along the rope with a word on it. Under a popup it stands still.
class SpellingWantedPosterSpriteComponent : public common::StaticSpriteComponent {
 public:
  static constexpr const char* WANTED_POSTER_DEFAULT = "WantedPosterSprite";

  // It waits out of sight at the start.
  void setupWantedPosterSprite(common::SpriteRipper* spriteRipper, const stage::Point& start, double endX);
  void enter(const std::string& word, int fontSize);
  void exit();

  void enableMe() override;
  void disableMe() override;

 private:
  void slideTo(double x);

  stage::Ref<common::FteTextComponent> text_;
  double startX_ = 0;
  double endX_ = 0;
};

}  // namespace spelling
