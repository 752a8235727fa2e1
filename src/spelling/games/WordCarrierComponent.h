#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "common/widgets/text/FteTextComponent.h"

namespace spelling {

// Base of the characters that carry a word, and are tapped for it. Each shows whether it was the right one;
// after that it takes no more taps.
class WordCarrierComponent : public common::AnimatedSpriteComponent {
 public:
  const std::string& word() const { return name(); }
  void setWord(const std::string& word, int fontSize, double unscaledMaxWidth = 0);

  // By how much a tap on this point of the stage misses it: not at all where it is seen, endlessly outside of
  // its box. In the air between, the way to its word counts.
  double distanceTo(const stage::Point& point) const;

  virtual void right();
  virtual void wrong() = 0;

  void enableMe() override;
  void disableMe() override;

 protected:
  common::FteTextComponent* label() const { return label_; }
  // Where the middle of the word stands: in the upper half of the picture.
  virtual stage::Point placeOfWord() const;

 private:
  stage::Ref<common::FteTextComponent> label_;
};

}  // namespace spelling
