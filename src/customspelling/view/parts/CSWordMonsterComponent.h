#pragma once

#include "common/widgets/pictures/MunchingSpriteComponent.h"

namespace customspelling {

// The Word Monster of the student's own lists: it eats the words that she throws away, and shows her the
// tutorial.
class CSWordMonsterComponent : public common::MunchingSpriteComponent {
 public:
  static constexpr const char* MUNCH_SOUND = "CSEditListView.SFX_WordMonsterMunch";

  // Draws the pictures at that size of their own. The place is on the stage.
  void setupWordMonsterComponent(common::SpriteRipper* spriteRipper, double size,
                                 const stage::Point& place = {});

  void eat() override;
  bool isEating() const { return isEating_; }

 protected:
  void rest() override;

 private:
  bool isEating_ = false;
};

}  // namespace customspelling
