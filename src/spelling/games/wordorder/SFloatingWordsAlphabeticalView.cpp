#include "spelling/games/wordorder/SFloatingWordsAlphabeticalView.h"

#include "common/tools/consts/SoundEffectConsts.h"
#include "common/widgets/SecondTap.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "spelling/games/HelperCharacterBitmapComponent.h"
#include "spelling/games/RisingSpriteComponent.h"
#include "spelling/games/wordorder/SpellingPenguinSpriteComponent.h"

namespace spelling {

using Asset = common::ExerciseAsset;
using Cloud = SpellingCloudSpriteComponent;
using Penguin = SpellingPenguinSpriteComponent;

namespace {

constexpr const char* PEEPS_DEFAULT = "PeepsAsset_Default";
constexpr const char* SIGN_ASSET = "SignAsset";

constexpr Asset ASSETS[] = {
    {"assets.sfloatingwordsalphabetical.BackgroundAsset", Asset::BACKGROUND},
    {"assets.sfloatingwordsalphabetical.PeepsAsset_Default", Asset::CLIP, PEEPS_DEFAULT},
    {"assets.sfloatingwordsalphabetical.SignAsset", Asset::SPRITE, SIGN_ASSET},
    {"assets.sfloatingwordsalphabetical.CloudAsset", Asset::CLIP, Cloud::CLOUD_DEFAULT},
    {"assets.sfloatingwordsalphabetical.PenguinAsset", Asset::CLIP, Penguin::PENGUIN_ASSET_NAME},
    {"assets.sfloatingwordsalphabetical.LeafAsset", Asset::CLIP, Penguin::LEAF_ASSET_NAME},
};

constexpr common::ExerciseSound SOUNDS[] = {
    {"assets.sfloatingwordsalphabetical.SFX_Rip", common::SoundEffectConsts::FLOATING_WORDS_ALPHABETICAL_RIP},
};

// From the back to the front.
constexpr std::pair<Cloud::Size, int> CLOUDS[] = {{Cloud::SMALL, 10}, {Cloud::MEDIUM, 5}, {Cloud::LARGE, 3}};

const std::vector<stage::Point> PENGUIN_PLACES = {{258, 40},  {487, 62},  {760, 40},  {119, 190}, {350, 213},
                                                  {633, 208}, {873, 213}, {196, 374}, {438, 392}, {689, 397}};
constexpr double LEAF_WIDTH = 190;

}  // namespace

SFloatingWordsAlphabeticalView::SFloatingWordsAlphabeticalView()
    : WordCarriersView({.assetBuilderName = "OLDSFloatingWordsAlphabeticalAssetBuilder",
                        .assets = ASSETS,
                        .sounds = SOUNDS}) {}

void SFloatingWordsAlphabeticalView::setupStage() {
  WordCarriersView::setupStage();
  createClouds();
  createStaticSprite(SIGN_ASSET, {282, 656});
  createCarriers(PENGUIN_PLACES);
  createAnimatedSprite<HelperCharacterBitmapComponent>(PEEPS_DEFAULT)->setPosition(rescalePoint(838, 537));
  buildReportHeader("Correct Order: ");
}

void SFloatingWordsAlphabeticalView::createClouds() {
  for (const auto& [size, count] : CLOUDS)
    for (int i = 0; i < count; ++i) {
      const auto cloud = stage::make<Cloud>();
      cloud->setupCloudSprite(spriteRipper, size, {double(getStageWidth()), contentHeight()});
      addComponent(cloud);
    }
}

stage::Ref<WordCarrierComponent> SFloatingWordsAlphabeticalView::createCarrier(const std::string& word,
                                                                               const stage::Point& position) {
  const auto penguin = stage::make<Penguin>();
  penguin->setupPenguinSprite(spriteRipper, position);
  penguin->setBounds(getStageWidth(), contentHeight());
  penguin->setWord(word, fittingTextSize(word, calcTextSize(), LEAF_WIDTH));
  return penguin;
}

// It is heard while the next one is looked for. Whoever taps twice doesn't mean the one behind it.
void SFloatingWordsAlphabeticalView::onRightChoice(const std::string& word) {
  common::SecondTap::ignore(stage());
  hearWord(word);
  questionCompleted();
}

}  // namespace spelling
