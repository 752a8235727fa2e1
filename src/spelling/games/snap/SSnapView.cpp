#include "spelling/games/snap/SSnapView.h"

#include "common/tools/MathTools.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"

namespace spelling {

using common::ButtonComponent;
using common::MathTools;
using common::SoundEffectConsts;
using Asset = common::ExerciseAsset;
using Bacon = SpellingBaconSpriteComponent;
using Pegs = SpellingPegsSpriteComponent;
using Poster = SpellingWantedPosterSpriteComponent;

namespace {

constexpr const char* NET = "NetSpriteName";
constexpr const char* ROPE_ASSET_NAME = "RopeAsset";
constexpr const char* SNAP_BUTTON_NAME = "SnapButton";

constexpr Asset ASSETS[] = {
    {"assets.ssnap.Background", Asset::BACKGROUND},
    {"assets.ssnap.NetAsset", Asset::CLIP, NET},
    {"assets.ssnap.RopeAsset", Asset::SPRITE, ROPE_ASSET_NAME},
    {"assets.ssnap.SnapButton", Asset::BUTTON, SNAP_BUTTON_NAME},
    {"assets.ssnap.WantedPosterAsset", Asset::CLIP, Poster::WANTED_POSTER_DEFAULT},
    {"assets.ssnap.BaconAsset_Right", Asset::CLIP, Bacon::BACON_RIGHT},
    {"assets.ssnap.BaconAsset_Enter", Asset::CLIP, Bacon::BACON_ENTER},
    {"assets.ssnap.BaconAsset_Exit", Asset::CLIP, Bacon::BACON_EXIT},
    {"assets.ssnap.BaconAsset_Default", Asset::CLIP, Bacon::BACON_DEFAULT},
    {"assets.ssnap.BaconAsset_Unclicked", Asset::CLIP, Bacon::BACON_UNCLICKED},
    {"assets.ssnap.BaconAsset_Wrong", Asset::CLIP, Bacon::BACON_WRONG},
    {"assets.ssnap.PegsAsset_Right", Asset::CLIP, Pegs::PEGS_RIGHT},
    {"assets.ssnap.PegsAsset_Default", Asset::CLIP, Pegs::PEGS_DEFAULT},
    {"assets.ssnap.PegsAsset_Wrong", Asset::CLIP, Pegs::PEGS_WRONG},
};

constexpr common::ExerciseSound SOUNDS[] = {
    {"assets.ssnap.SFX_NetPull", SoundEffectConsts::SNAP_NET_PULL},
    {"assets.ssnap.SFX_LeverPullCorrect", SoundEffectConsts::SNAP_LEVER_PULL_CORRECT},
    {"assets.ssnap.SFX_Pulley", SoundEffectConsts::SNAP_PULLEY},
};

constexpr double SNAP_BUTTON_ABOVE_BOTTOM = 200;
constexpr double FONT_SIZE = 40;
constexpr double WORD_WIDTH = 250;

constexpr int MAX_PAIRS_WITHOUT_A_MATCH = 3;
// A number from 0 to 10 is drawn; above this one the pair matches.
constexpr double NO_MATCH_UP_TO = 7;
constexpr double TIME_OF_PAIR = 4000;
constexpr double TIME_OF_EXIT = 2000;

}  // namespace

SSnapView::SSnapView()
    : SpellingShell({.assetBuilderName = "OLDSSnapAssetBuilder",
                     .assets = ASSETS,
                     .sounds = SOUNDS,
                     .everyErrorCounts = true}) {}

// ---- The scene

void SSnapView::setupStage() {
  SpellingShell::setupStage();
  createCharacters();
  createSnapButton();
  buildReportHeader("List Words: ", true);
}

void SSnapView::createCharacters() {
  net_ = createAnimatedSprite(NET, {595, 160});
  layNet();
  bacon_ = stage::make<Bacon>();
  bacon_->setupBaconSpriteComponent(spriteRipper, translatePoint(595, 160));
  addComponent(bacon_);
  createStaticSprite(ROPE_ASSET_NAME, {0, 60})->setX(0);
  poster_ = stage::make<Poster>();
  poster_->setupWantedPosterSprite(spriteRipper, translatePoint(-500, 60), translateX(100));
  addComponent(poster_);
  pegs_ = createAnimatedSprite<Pegs>(Pegs::PEGS_DEFAULT, {150, 540});
}

void SSnapView::createSnapButton() {
  snapBtn_ = createButton(SNAP_BUTTON_NAME);
  centreXMC(snapBtn_);
  snapBtn_->setY(contentHeight() - SNAP_BUTTON_ABOVE_BOTTOM * scaleAmount());
  snapBtn_->setVisible(false);
  addEventListener(ButtonComponent::CLICK, this, &SSnapView::onSnap);
}

void SSnapView::layNet() {
  net_->setVisible(true);
  net_->playOnce(net_->createSequenceArray(NET));
}

// ---- A pair

void SSnapView::startQuestion() {
  numOfPairsSinceLastMatch_ = 0;
  showPair();
}

void SSnapView::showPair() {
  if (!net_->visible()) layNet();
  choosePair();
  poster_->enter(pair_.first, fittingTextSize(pair_.first, FONT_SIZE, WORD_WIDTH));
  bacon_->enter(pair_.second, fittingTextSize(pair_.second, FONT_SIZE, WORD_WIDTH),
                {this, [this] { snapBtn_->setVisible(true); }});
  wait(TIME_OF_PAIR, {this, &SSnapView::onNotSnapped});
}

// After some pairs that were left to chance the next one matches.
void SSnapView::choosePair() {
  pair_ = {randomWord(), randomWord()};
  if (numOfPairsSinceLastMatch_++ < MAX_PAIRS_WITHOUT_A_MATCH &&
      MathTools::randomNumber(0, 10) <= NO_MATCH_UP_TO)
    return;
  numOfPairsSinceLastMatch_ = 0;
  pair_.second = pair_.first;
}

const std::string& SSnapView::randomWord() const {
  return questionsArray[MathTools::randomIndex(questionsArray.size())].word;
}

void SSnapView::onSnap() {
  if (!snapBtn_->visible()) return;
  numOfPairsSinceLastMatch_ = 0;
  if (isMatch()) {
    updateScore();
    leave(Bacon::BACON_RIGHT, &SSnapView::questionCompleted);
    soundManager().playSFX(SoundEffectConsts::SNAP_NET_PULL);
    pegs_->right();
    // It is around Bacon now.
    net_->setVisible(false);
  } else {
    defaultWrongAnswer(pairText());
    leave(Bacon::BACON_WRONG, &SSnapView::showPair);
    pegs_->wrong();
  }
}

void SSnapView::onNotSnapped() {
  if (!isMatch()) return leave(Bacon::BACON_EXIT, &SSnapView::showPair);
  hearWrong();
  defaultWrongAnswer("Missed : " + pairText());
  updateScore(false);
  leave(Bacon::BACON_UNCLICKED, &SSnapView::questionCompleted);
}

void SSnapView::leave(const char* baconsWay, void (SSnapView::*next)()) {
  snapBtn_->setVisible(false);
  poster_->exit();
  bacon_->leave(baconsWay);
  wait(TIME_OF_EXIT, {this, next});
}

}  // namespace spelling
