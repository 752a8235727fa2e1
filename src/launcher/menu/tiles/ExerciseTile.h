#pragma once

#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/text/FteTextComponent.h"
#include "launcher/menu/tiles/TrophyComponent.h"

namespace launcher {

// Base of the tiles of single exercises: a picture on the left, and beside it the title, what there is to say
// of the exercise, and its trophy. A tile doesn't react to taps; the menu that it stands in reports them.
class ExerciseTile : public common::EmptyBox {
 public:
  // In design units
  static constexpr int WIDTH = 385;
  static constexpr int HEIGHT = 175;

 protected:
  // The picture is a sequence of the ripper; an empty name is none. The column of words begins at `textX`, in
  // design units.
  ExerciseTile(common::SpriteRipper* spriteRipper, std::string_view picture, const std::string& title,
               double textX);

  // Writes into the column, at the height in stage pixels.
  stage::Ref<common::FteTextComponent> addText(double y, int maxLines = 0);
  // Small letters that a child can still read. The trophy makes room for the text.
  void describe(common::FteTextComponent& text, const std::string& words);

  common::AnimatedSpriteComponent& graphicBtn() const { return *graphicBtn_; }
  common::FteTextComponent& titleText() const { return *titleText_; }
  TrophyComponent& trophy() const { return *trophy_; }

 private:
  double textX_;
  stage::Ref<common::AnimatedSpriteComponent> graphicBtn_;
  stage::Ref<common::FteTextComponent> titleText_;
  stage::Ref<TrophyComponent> trophy_;
};

}  // namespace launcher
