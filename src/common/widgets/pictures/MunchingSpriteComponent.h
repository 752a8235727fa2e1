#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace common {

// A creature that opens its mouth, shuts it again, and eats what it was given with three chews. Each of these
// breaks off the one before.
class MunchingSpriteComponent : public AnimatedSpriteComponent {
 public:
  // Sequences of the ripper: waiting, mouth opening, one chew with the swallow.
  struct Sequences {
    std::string_view idle;
    std::string_view open;
    std::string_view eat;
  };
  void setupMunchingSpriteComponent(SpriteRipper* spriteRipper, const Sequences& sequences,
                                    const stage::Point& position);

  void openMouth();
  void closeMouth();
  virtual void eat();

 protected:
  // Once; then the creature waits again.
  void play(const Sequence& sequence);
  virtual void rest();

 private:
  void shutMouth(const stage::Callback<>& then);

  Sequence openAnimAr_;
  // With all its chews.
  Sequence eatAnimAr_;
  bool mouthIsOpen_ = false;
};

}  // namespace common
