/*
 * Plays the snapping game by asking the view on the stage whether its two words match. awaitPair
 * lets pairs go by until one of the wanted kind is up, and the steps then snap at a wrong pair
 * once and at right ones until the trophy comes.
 */
#include "driver/Shown.h"
#include "spelling/exercises/SSnapView.h"
#include "tour/Exercise.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* SNAP = "SnapButton";

// Lets pass what is not wanted.
void awaitPair(Visit& visit, bool isMatch) {
  visit.awaitObject(SNAP);
  // The view is looked up again for each pair, after the button has come, as front() needs a view
  // to be there.
  while (driver::shown<spelling::SSnapView>(visit.runtime().stage()).front()->isMatch() != isMatch) {
    while (visit.sees(SNAP)) visit.child().wait(100);
    // The inner loop has waited for the button to go. Without that, the same pair would be looked
    // at again and again instead of the next one.
    visit.awaitObject(SNAP);
  }
}

}  // namespace

static const Entry entry({.name = "WordSnap",
                          .steps =
                              {
                                  {"Pegs hunts pirate penguins",
                                   [](Visit& visit) { signInAndOpen(visit, 105); }},
                                  {"Two words are compared",
                                   [](Visit& visit) {
                                     visit.tap(OK);
                                     // A pair that differs is wanted here, because the next step
                                     // snaps at it to be wrong.
                                     awaitPair(visit, false);
                                     visit.child().wait(500);
                                   }},
                                  {"Bacon laughs when they are not the same",
                                   [](Visit& visit) {
                                     visit.tap(SNAP);
                                     visit.child().wait(400);
                                   }},
                                  {"The same words catch him",
                                   [](Visit& visit) {
                                     awaitPair(visit, true);
                                     // This is the first right catch, and the loop of the last
                                     // step counts on it.
                                     visit.tap(SNAP);
                                     visit.child().wait(350);
                                   }},
                                  {"After ten catches there is a trophy",
                                   [](Visit& visit) {
                                     // Starts at 1 for the catch already made: 1 to 9 are nine
                                     // more, which makes ten.
                                     for (int caught = 1; caught < 10; ++caught) {
                                       awaitPair(visit, true);
                                       visit.tap(SNAP);
                                     }
                                     awaitTrophy(visit);
                                   }},
                              },
                          .alsoOnTablet = true});

}  // namespace tour
