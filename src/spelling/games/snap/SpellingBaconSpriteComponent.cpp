#include "spelling/games/snap/SpellingBaconSpriteComponent.h"

#include "common/tools/consts/ColourConsts.h"
#include "spelling/games/CentredText.h"

namespace spelling {

namespace {

// What he holds.
constexpr stage::Rectangle SIGN = {92, 208, 270, 78};

}  // namespace

void SpellingBaconSpriteComponent::setupBaconSpriteComponent(common::SpriteRipper* spriteRipper,
                                                             const stage::Point& position) {
  setupAnimatedSpriteComponent(spriteRipper, BACON_DEFAULT, position);
  setVisible(false);
  setFrameSkip(FRAME_SKIP_2);
  text_ = createText("", 0, 0, {.fontColor = common::ColourConsts::WHITE});
}

void SpellingBaconSpriteComponent::enter(const std::string& word, int fontSize,
                                         const stage::Callback<>& then) {
  text_->createTextFromString(word, {.fontSize = fontSize});
  text_->setVisible(false);
  const auto show = [this, then] {
    playDefaultLoop();
    centreText(*text_, SIGN, scaleAmount());
    text_->setVisible(true);
    then();
  };
  playOnce(createSequenceArray(BACON_ENTER), {this, show});
  updateSkin();
  setVisible(true);
}

void SpellingBaconSpriteComponent::leave(const char* sequenceName) {
  text_->setVisible(false);
  playOnce(createSequenceArray(sequenceName), {this, [this] { setVisible(false); }});
}

}  // namespace spelling
