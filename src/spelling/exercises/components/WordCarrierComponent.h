#pragma once

#include "common/render/AnimatedSpriteComponent.h"
#include "common/text/FteTextComponent.h"

namespace spelling {

// Base of the characters that carry a word, and are tapped for it. Each shows whether it was the right one;
// after that it takes no more taps.
class WordCarrierComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* WORD_SELECTED = "WordCarrierComponent.WordSelected";

  const std::string& word() const { return name(); }
  // The label stands in the upper half of the picture.
  void setWord(const std::string& word, int fontSize, double unscaledMaxWidth = 0);

  virtual void right();
  virtual void wrong() = 0;

  void enableMe() override;
  void disableMe() override;

 protected:
  common::FteTextComponent* label() const { return label_; }

 private:
  void onTap() { sendEvent(WORD_SELECTED); }

  stage::Ref<common::FteTextComponent> label_;
};

}  // namespace spelling
