#include "spelling/games/staticwords/SStaticWordsView.h"

#include "common/tools/consts/SoundEffectConsts.h"
#include "spelling/games/HelperCharacterBitmapComponent.h"
#include "spelling/games/staticwords/SpellingCrabSpriteComponent.h"
#include "spelling/games/staticwords/StaticWordsBackgroundSpriteComponent.h"

namespace spelling {

using Crab = SpellingCrabSpriteComponent;
using Asset = common::ExerciseAsset;

namespace {

constexpr const char* BACKGROUND = "BackgroundSpriteName";
constexpr const char* BOTTOM_TOOLBAR = "BottomTBSpriteName";
constexpr const char* JELLYPUS = "JellpusDefault";

constexpr Asset ASSETS[] = {
    {"assets.sstaticwords.Background", Asset::SPRITE, BACKGROUND},
    {"assets.sstaticwords.BottomToolbar", Asset::SPRITE, BOTTOM_TOOLBAR},
    {"assets.sstaticwords.CageAsset", Asset::SPRITE, Crab::CAGE_SPRITE_NAME},
    {"assets.sstaticwords.CrabAsset_Default", Asset::CLIP, Crab::CRAB_DEFAULT_ANIM},
    {"assets.sstaticwords.CrabAsset_Right", Asset::CLIP, Crab::CRAB_RIGHT_ANIM},
    {"assets.sstaticwords.CrabAsset_Wrong", Asset::CLIP, Crab::CRAB_WRONG_ANIM},
    {"assets.sstaticwords.JellypusAsset_Default", Asset::CLIP, JELLYPUS},
};

constexpr common::ExerciseSound SOUNDS[] = {
    {"assets.sstaticwords.SFX_Thud", common::SoundEffectConsts::STATIC_WORDS_THUD},
    {"assets.sstaticwords.SFX_MetalScrape", common::SoundEffectConsts::STATIC_WORDS_METAL_SCRAPE},
};

const std::vector<stage::Point> CRAB_PLACES = {{75, 122},  {392, 110}, {756, 99},  {117, 267}, {413, 324},
                                               {627, 222}, {117, 409}, {259, 551}, {494, 481}, {709, 360}};

constexpr double BOARD_WIDTH = 170;

}  // namespace

SStaticWordsView::SStaticWordsView()
    : WordCarriersView({.assetBuilderName = "OLDSStaticWordsAssetBuilder",
                        .assets = ASSETS,
                        .sounds = SOUNDS,
                        .enableWordButton = true,
                        .enableSentenceButton = true,
                        .displaySentencePopup = true}) {}

void SStaticWordsView::setupStage() {
  WordCarriersView::setupStage();
  const auto background = stage::make<StaticWordsBackgroundSpriteComponent>();
  background->setupBackgroundSpriteComponent(spriteRipper, BACKGROUND);
  componentsAr.push_back(background);
  addChildAt(background, 0);
  const auto bottom = createStaticSprite(BOTTOM_TOOLBAR);
  alignMCToBottom(bottom);
  centreXMC(bottom);
  createAnimatedSprite<HelperCharacterBitmapComponent>(JELLYPUS, {740, 470});
  createCarriers(CRAB_PLACES);
  buildReportHeader("Correct Order: ");
}

stage::Ref<WordCarrierComponent> SStaticWordsView::createCarrier(const std::string& word,
                                                                 const stage::Point& position) {
  const auto crab = stage::make<Crab>();
  crab->setupCrabSpriteComponent(spriteRipper, position);
  crab->setWord(word, fittingTextSize(word, calcTextSize(), BOARD_WIDTH), crab->skinWidth() / scaleAmount());
  return crab;
}

}  // namespace spelling
