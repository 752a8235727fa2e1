/*
 * Plays the memory game by reading the cards' words from the stage and clicking on the cards. Each
 * turn looks up the cards afresh, drops the matched ones and picks two that agree or differ. The
 * steps go from a wrong pair through a right one to the trophy, each going on with the cards that
 * the one before has left.
 */
#include "driver/Shown.h"
#include "spelling/exercises/components/CardComponent.h"
#include "tour/Exercise.h"

namespace tour {

using spelling::CardComponent;
using visit::Visit;

namespace {

void turn(Visit& visit, const CardComponent& card) {
  // The click goes to the middle of the card: a card at x 100 that is 80 wide is hit at x 140.
  const stage::Rectangle box = card.bounds(visit.runtime().stage());
  visit.child().click({box.x + box.width / 2, box.y + box.height / 2});
  visit.child().wait(600);
}

// The first card that is left, and one with the same word, or with another.
void turnTwo(Visit& visit, bool areSame) {
  auto cards = driver::shown<CardComponent>(visit.runtime().stage());
  // Matched cards can still be among those shown, and a click on one would not turn a card that is
  // in play.
  std::erase_if(cards, [](const CardComponent* card) { return card->matched(); });
  turn(visit, *cards[0]);
  // Starts behind the first card, which would otherwise be found as its own partner. With areSame
  // false the comparison has to come out false, so the first card with another word is taken. Such
  // a card must be left, as the result is used at once.
  turn(visit, **std::find_if(cards.begin() + 1, cards.end(), [&](const CardComponent* card) {
         return (card->word() == cards[0]->word()) == areSame;
       }));
}

}  // namespace

static const Entry entry({.name = "MemoryGame",
                          .steps =
                              {
                                  {"Pirate Monkey seeks good memories",
                                   [](Visit& visit) { signInAndOpen(visit, 104); }},
                                  {"Two cards are turned",
                                   [](Visit& visit) {
                                     visit.tap(OK);
                                     visit.child().wait(500);
                                     turnTwo(visit, false);
                                   }},
                                  {"The same two again are an error",
                                   [](Visit& visit) {
                                     visit.child().wait(1500);
                                     // Nothing has been matched since the last turn, so the same
                                     // search comes to the same two cards.
                                     turnTwo(visit, false);
                                     visit.child().wait(1500);
                                   }},
                                  {"A pair fades away",
                                   [](Visit& visit) {
                                     turnTwo(visit, true);
                                     visit.child().wait(2500);
                                   }},
                                  {"After ten pairs there is a trophy",
                                   [](Visit& visit) {
                                     // The pair of the step before counts already, so this goes on
                                     // from the current question, not from the first.
                                     while (!isLastQuestion()) {
                                       turnTwo(visit, true);
                                       visit.child().wait(1500);
                                     }
                                     // The loop ends with the last question still open. This pair
                                     // closes it and brings the results.
                                     turnTwo(visit, true);
                                     awaitTrophy(visit);
                                   }},
                              },
                          .alsoOnTablet = true});

}  // namespace tour
