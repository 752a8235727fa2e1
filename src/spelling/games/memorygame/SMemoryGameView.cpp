#include "spelling/games/memorygame/SMemoryGameView.h"

#include "common/tools/ArrayTool.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "spelling/games/HelperCharacterBitmapComponent.h"

namespace spelling {

using Asset = common::ExerciseAsset;
using Card = CardComponent;

namespace {

constexpr const char* MONKEY = "Monkey_Default";

constexpr Asset ASSETS[] = {
    {"assets.smemorygame.Background", Asset::BACKGROUND},
    {"assets.smemorygame.Monkey_Default", Asset::CLIP, MONKEY},
    {"assets.smemorygame.Card_Unflipped", Asset::CLIP, Card::CARD_UNFLIPPED},
    {"assets.smemorygame.Card_Flipped", Asset::CLIP, Card::CARD_FLIPPED},
    {"assets.smemorygame.Card_Flipping", Asset::CLIP, Card::CARD_FLIPPING},
};

constexpr common::ExerciseSound SOUNDS[] = {
    {"assets.smemorygame.SFX_CardFlip", common::SoundEffectConsts::MEMORY_GAME_CARD_FLIP},
};

constexpr int COLUMN_COUNT = 5;
constexpr int ROW_COUNT = 4;
constexpr int NUM_ALLOWED_ON_STAGE = COLUMN_COUNT * ROW_COUNT;
constexpr stage::Point FIRST_CARD = {24, 50};
constexpr double COLUMN_WIDTH = 198;
constexpr double ROW_HEIGHT = 150;
constexpr double CARD_WIDTH = 166;
constexpr double FONT_SIZE = 40;
constexpr double MONKEY_Y = 509;
// How much of the monkey must stand free.
constexpr double FREE_PART = 0.8;
// Where the cards leave only a strip of sand.
constexpr double SMALL_MONKEY = 0.4;

constexpr std::uint32_t PANEL_COLOUR = 0x333333;
constexpr double PANEL_OPACITY = 0.2;

}  // namespace

SMemoryGameView::SMemoryGameView()
    : SpellingShell({.assetBuilderName = "OLDSMemoryGameAssetBuilder",
                     .assets = ASSETS,
                     .sounds = SOUNDS,
                     .everyErrorCounts = true}) {}

// ---- The board

void SMemoryGameView::setupStage() {
  SpellingShell::setupStage();
  exerciseVO->number_of_questions = NUM_ALLOWED_ON_STAGE / 2;
  contentStage()->graphics().fillRectangle({0, 0, double(getStageWidth()), contentHeight()}, PANEL_COLOUR,
                                           PANEL_OPACITY);
  createMonkey();
  createCards();
  buildReportHeader("List Words: ", true);
}

// Beside the cards, or, where these fill the screen, small below them.
void SMemoryGameView::createMonkey() {
  const auto monkey = createAnimatedSprite<HelperCharacterBitmapComponent>(MONKEY, {0, MONKEY_Y});
  alignMCToLeft(monkey);
  if (translateX(FIRST_CARD.x) > FREE_PART * monkey->skinWidth()) return;
  monkey->setScale(SMALL_MONKEY);
  monkey->setPlace(translateX(FIRST_CARD.x), contentHeight() - SMALL_MONKEY * monkey->skinHeight());
}

void SMemoryGameView::createCards() {
  std::vector<stage::Point> places;
  for (int i = 0; i < NUM_ALLOWED_ON_STAGE; ++i)
    places.push_back(translatePoint(FIRST_CARD.x + i % COLUMN_COUNT * COLUMN_WIDTH,
                                    FIRST_CARD.y + i / COLUMN_COUNT * ROW_HEIGHT));
  common::ArrayTool::randomise(places);
  for (int i = 0; i < NUM_ALLOWED_ON_STAGE; ++i) {
    const std::string& word = questionsArray[i / 2 % questionsArray.size()].word;
    const auto card = stage::make<Card>();
    card->setupCardSpriteComponent(spriteRipper, word, fittingTextSize(word, FONT_SIZE, CARD_WIDTH),
                                   places[i]);
    addComponent(card);
    cards_.push_back(card);
  }
  addEventListener(Card::CLICK, this, &SMemoryGameView::onCardClick);
  addEventListener(Card::COMPARE_CARDS, this, &SMemoryGameView::compareCards);
}

// ---- A try

void SMemoryGameView::onCardClick(const stage::Event& event) {
  const stage::Ref<Card> card(dynamic_cast<Card*>(event.target()));
  // Who is in a hurry needn't wait until the last two lie again.
  if (secondCard_) compareCards();
  if (card->matched() || card == firstCard_) return;
  const bool isFirstCard = !firstCard_;
  (isFirstCard ? firstCard_ : secondCard_) = card;
  card->flipOver(isFirstCard);
}

void SMemoryGameView::compareCards() {
  const stage::Ref<Card> first = std::exchange(firstCard_, nullptr);
  const stage::Ref<Card> second = std::exchange(secondCard_, nullptr);
  if (first->word() == second->word()) {
    hearWord(first->word());
    first->fadeOut();
    second->fadeOut();
    updateScore();
    return questionCompleted();
  }
  if (second->shownBefore || wasWordSeenElsewhere(*first)) {
    hearWrong();
    defaultWrongAnswer(first->word() + "/" + second->word());
  }
  for (const auto& card : {first, second}) {
    card->shownBefore = true;
    card->flipBack();
  }
}

bool SMemoryGameView::wasWordSeenElsewhere(const Card& card) const {
  return std::any_of(cards_.begin(), cards_.end(), [&](const auto& other) {
    return other != &card && other->shownBefore && !other->matched() && other->word() == card.word();
  });
}

}  // namespace spelling
