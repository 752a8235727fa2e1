/*
 * The tests turn the cards of a flip book and tell them apart by the number in their tag. A turn
 * holds a lock for a while, during which further calls are ignored, so the tests let the clock run
 * between turns and check both sides of that limit.
 */
#include "common/RunningApp.h"
#include "common/pages/FlipBook.h"
#include "common/widgets/boxes/EmptyBox.h"

namespace common {
namespace {

using stage::make;

class FlipBookTest : public RunningApp {
 protected:
  static stage::Ref<FlipBookCard> card(int tag) {
    const auto made = make<FlipBookCard>(make<EmptyBox>(200, 60), make<EmptyBox>(200, 60));
    made->tag = tag;
    return made;
  }
  static int shownBy(const FlipBook& book) {
    return dynamic_cast<FlipBookCard&>(*book.currentPage()).tag.toInteger();
  }
};

TEST_F(FlipBookTest, CardsGoRoundAndTheCoverDoesNotComeBack) {
  const auto book = make<FlipBook>(card(0), nullptr, FlipBook::Cards{card(1), card(2)}, 2);
  runtime.stage().addChild(book);
  EXPECT_EQ(shownBy(*book), 0);
  // From cover 0 the book goes to 1, then 2, then round to 1 again, past the cover.
  for (const int next : {1, 2, 1}) {
    book->nextPage();
    EXPECT_EQ(shownBy(*book), next);
    // Too early for the next one.
    runtime.pass(1400);
    // At 1400 the turn still holds the lock, so neither call counts; at 1600 the next round may
    // turn.
    book->nextPage();
    book->gotoPageAt(0);
    EXPECT_EQ(shownBy(*book), next);
    // The turning card is on its way down behind the others.
    runtime.pass(200);
  }
  runtime.pass(1000);
  book->gotoPageAt(1);
  // Index 1 is the card tagged 2, since the cover has no index of its own.
  EXPECT_EQ(shownBy(*book), 2);
  EXPECT_EQ(book->pages().size(), 2u);
}

TEST_F(FlipBookTest, AQuickSecondTapBringsTheNextCardToLight) {
  for (const auto& cards : {FlipBook::Cards{card(1), card(2)}, FlipBook::Cards{card(1), card(2), card(3)}}) {
    const auto book = make<FlipBook>(nullptr, nullptr, cards);
    runtime.stage().addChild(book);
    book->nextPage();
    // The first card still comes down behind the second.
    runtime.pass(1600);
    book->nextPage();
    const stage::Container* pile = cards[1]->parent();
    EXPECT_EQ(pile->childAt(pile->childCount() - 1), cards[1]);
    // The card being turned lies uppermost and the new current one directly beneath it. With two
    // cards that is the first again, with three it is the third.
    EXPECT_EQ(pile->childAt(pile->childCount() - 2), book->currentPage()) << cards.size();
  }
}

TEST_F(FlipBookTest, ACoverWithoutCardsStays) {
  const auto book = make<FlipBook>(card(0), nullptr, FlipBook::Cards{});
  runtime.stage().addChild(book);
  book->nextPage();
  runtime.pass(3000);
  EXPECT_EQ(shownBy(*book), 0);
  EXPECT_FALSE(book->transitionLock());
}

}  // namespace
}  // namespace common
