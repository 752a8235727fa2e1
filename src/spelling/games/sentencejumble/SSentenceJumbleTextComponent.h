#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/text/FteTextComponent.h"

namespace spelling {

// One word of Sentence Jumble. Blue, it is in its place and takes no more taps; red and with a cross, it
// comes later or never.
class SSentenceJumbleTextComponent : public common::QMComponent {
 public:
  static constexpr const char* TEXT_SELECTED = "OLDSSentenceJumbleTextComponent.Selected";

  void setupSentenceJumbleTextComponent(const std::string& text, int fontSize);
  const std::string& text() const { return name(); }

  void correct();
  void wrong(common::SpriteRipper* spriteRipper);

  void enableMe() override;
  void disableMe() override;

 private:
  void onTap() { sendEvent(TEXT_SELECTED); }

  stage::Ref<common::FteTextComponent> text_;
  // None before the first wrong tap.
  stage::Ref<common::StaticSpriteComponent> cross_;
};

}  // namespace spelling
