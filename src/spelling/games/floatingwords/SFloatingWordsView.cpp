#include "spelling/games/floatingwords/SFloatingWordsView.h"

#include "common/tools/consts/SoundEffectConsts.h"
#include "spelling/games/HelperCharacterBitmapComponent.h"
#include "spelling/games/RisingSpriteComponent.h"
#include "spelling/games/floatingwords/SpellingBubbleSpriteComponent.h"

namespace spelling {

using common::SoundEffectConsts;
using Asset = common::ExerciseAsset;
using Bubble = SpellingBubbleSpriteComponent;

namespace {

constexpr const char* JELLYPUS = "Jellypus_Default";
// One sequence of all three sizes.
constexpr const char* AIR_BUBBLE = "AirBubble";
constexpr const char* AIR_BUBBLE_CLASS = "assets.sfloatingwords.BubbleAsset";

constexpr Asset ASSETS[] = {
    {"assets.sfloatingwords.BackgroundAsset", Asset::BACKGROUND},
    {AIR_BUBBLE_CLASS, Asset::SPRITE, "AirBubble1", 1},
    {AIR_BUBBLE_CLASS, Asset::SPRITE, "AirBubble2", 0.7},
    {AIR_BUBBLE_CLASS, Asset::SPRITE, "AirBubble3", 0.3},
    {"assets.sfloatingwords.JellypusAsset", Asset::CLIP, JELLYPUS},
    {"assets.sfloatingwords.BubbleAsset_Default", Asset::CLIP, Bubble::BUBBLE_SPRITE_DEFAULT},
    {"assets.sfloatingwords.BubbleAsset_Right", Asset::CLIP, Bubble::BUBBLE_SPRITE_RIGHT},
    {"assets.sfloatingwords.BubbleAsset_Wrong", Asset::CLIP, Bubble::BUBBLE_SPRITE_WRONG},
};

constexpr common::ExerciseSound SOUNDS[] = {
    {"assets.sfloatingwords.SFX_Pop01", SoundEffectConsts::FLOATING_WORDS_POP_1},
    {"assets.sfloatingwords.SFX_Pop02", SoundEffectConsts::FLOATING_WORDS_POP_2},
    {"assets.sfloatingwords.SFX_Pop03", SoundEffectConsts::FLOATING_WORDS_POP_3},
    {"assets.sfloatingwords.SFX_Pop04", SoundEffectConsts::FLOATING_WORDS_POP_4},
    {"assets.sfloatingwords.SFX_Pop05", SoundEffectConsts::FLOATING_WORDS_POP_5},
    {"assets.sfloatingwords.SFX_Pop06", SoundEffectConsts::FLOATING_WORDS_POP_6},
};

const std::vector<stage::Point> BUBBLE_PLACES = {{143, 88},  {372, 110}, {645, 88}, {4, 238},   {235, 261},
                                                 {518, 256}, {758, 261}, {81, 422}, {323, 440}, {574, 445}};
constexpr double BUBBLE_WIDTH = 140;
constexpr int MAX_BUBBLES_ON_STAGE = 10;
constexpr double RISE = 1;

}  // namespace

SFloatingWordsView::SFloatingWordsView()
    : WordCarriersView({.assetBuilderName = "OLDSFloatingWordsAssetBuilder",
                        .assets = ASSETS,
                        .sounds = SOUNDS,
                        .enableWordButton = true,
                        .enableSentenceButton = true,
                        .displaySentencePopup = true}) {}

void SFloatingWordsView::setupStage() {
  WordCarriersView::setupStage();
  createAirBubbles();
  createAnimatedSprite<HelperCharacterBitmapComponent>(JELLYPUS)->setPosition(rescalePoint(730, 651));
  createCarriers(BUBBLE_PLACES);
  buildReportHeader("List Words: ");
}

void SFloatingWordsView::createAirBubbles() {
  for (int i = 0; i < MAX_BUBBLES_ON_STAGE; ++i) {
    const auto bubble = stage::make<RisingSpriteComponent>();
    bubble->setupRisingSprite(spriteRipper, AIR_BUBBLE, {double(getStageWidth()), contentHeight()}, RISE);
    addComponent(bubble);
  }
}

stage::Ref<WordCarrierComponent> SFloatingWordsView::createCarrier(const std::string& word,
                                                                   const stage::Point& position) {
  const auto bubble = stage::make<Bubble>();
  bubble->setBounds(getStageWidth(), contentHeight());
  bubble->setupBubbleSprite(spriteRipper, position);
  bubble->setWord(word, fittingTextSize(word, calcTextSize(), BUBBLE_WIDTH));
  return bubble;
}

}  // namespace spelling
