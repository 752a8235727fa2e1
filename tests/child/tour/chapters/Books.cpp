/*
 * Goes from the islands to a shelf, through one book from cover to cover, and out of it again
 * halfway. Screens are recognised by what they show: the title of the first book stands for the
 * shelf, and the play button for a page that is not being read aloud. Near the end a rule makes a
 * download fail, to see that the shelf can still be used. Each step starts where the one before
 * ended, so their order matters.
 */
#include "child/tour/Chapter.h"
#include "common/tools/consts/BookConsts.h"
#include "launcher/shelf/MenuJson.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* BOOKS = "MainMenuNodeScrollPaneComponent.BooksBtn";
constexpr const char* CREATURES = "BookCategoriesNodeMenuView.CreaturesIsland";
constexpr const char* PLAY = "BookView.playPageAudioBtn";
constexpr const char* STOP = "BookView.stopPageAudioBtn";
constexpr const char* NEXT = "BookView.ExtractNextButton";
constexpr const char* PREVIOUS = "BookView.ExtractPreviousButton";
constexpr const char* CONTINUE = "BookView.continueBtn";

// The first ones about creatures stand on the open shelf.
std::string book(int index = 0) {
  // The titles come from the menu's own data, so they need not be repeated here. Indexes 0 to 2
  // are used below, which takes at least three books.
  const stage::Value creatures =
      launcher::MenuJson::getInstance().findCategory(common::BookConsts::CREATURES);
  return creatures.get("books").items().at(index).get("title").text();
}

void turn(Visit& visit, const char* corner) {
  visit.tap(corner);
  visit.child().wait(1500);
}

void pullTheShelf(Visit& visit, double way, int times = 1) {
  const double middle = visit.runtime().stage().stageWidth() / 2.0;
  for (int i = 0; i < times; ++i) {
    // The drag runs evenly to both sides of the middle, and its sign gives the direction: on a
    // stage 1000 wide, -600 goes from 800 to 200 and pulls the shelf to the left.
    visit.child().drag({middle - way / 2, 480}, {middle + way / 2, 480}, 150);
    visit.child().wait(400);
  }
}

void hearThePages(Visit& visit) {
  visit.tap(PLAY);
  // The stop button is there while the voice reads, so its coming shows that the reading has
  // begun.
  visit.awaitObject(STOP);
}

const std::vector<Step> STEPS = {
    {"Mia signs in", [](Visit& visit) { visit.signIn("mia", "otterhat"); }},
    {"The books stand on islands",
     [](Visit& visit) {
       visit.reachTile(BOOKS);
       visit.tap(BOOKS);
       visit.awaitObject(CREATURES);
       visit.child().wait(1000);
     }},
    {"An island leads to its shelf",
     [](Visit& visit) {
       visit.tap(CREATURES);
       visit.awaitText(book());
       visit.child().wait(500);
     }},
    {"The shelf is dragged, and no book opens by that",
     [](Visit& visit) {
       // If this opened a book, the steps that follow would have no shelf to pull.
       visit.child().drag({700, 480}, {400, 480}, 200);
       visit.child().wait(500);
     }},
    {"At its end stands the last one", [](Visit& visit) { pullTheShelf(visit, -600, 16); }},
    {"And it goes all the way back", [](Visit& visit) { pullTheShelf(visit, 600, 16); }},
    {"A book opens",
     [](Visit& visit) {
       visit.tapText(book());
       visit.awaitObject(PLAY);
       visit.child().wait(500);
     }},
    {"Its first page is read aloud", hearThePages},
    {"A page turns, and the voice is silent",
     [](Visit& visit) {
       visit.tap(NEXT);
       // The page was being read when it was turned, so the play button shows that the voice has
       // stopped.
       visit.awaitObject(PLAY);
       visit.child().wait(100);
     }},
    {"The next two pages are read to their end",
     [](Visit& visit) {
       // The step before went on as soon as the button was there; the turning page gets its time
       // here, before anything is tapped.
       visit.child().wait(1500);
       hearThePages(visit);
       // The play button comes back when the reading is over.
       visit.awaitObject(PLAY);
     }},
    {"And back again", [](Visit& visit) { turn(visit, PREVIOUS); }},
    {"After the last page the child may go on",
     [](Visit& visit) {
       while (!visit.sees(CONTINUE)) turn(visit, NEXT);
     }},
    {"The cover closes", [](Visit& visit) { turn(visit, NEXT); }},
    {"The shelf is there again",
     [](Visit& visit) {
       visit.tap(CONTINUE);
       visit.awaitText(book());
       visit.child().wait(500);
     }},
    {"A book may be left in the middle",
     [](Visit& visit) {
       visit.tapText(book());
       visit.awaitObject(PLAY);
       turn(visit, NEXT);
       visit.tap("BookView.backToMenuButton");
       visit.awaitText(book());
     }},
    {"One that can't be had leaves the shelf as it was",
     [](Visit& visit) {
       // Must be in force before the book is tapped, since the tap starts the download.
       visit.rule("GET /assets/support2/global/1point7/books", R"({"status":404})");
       // Not the first book, which has been opened before and might not be asked for again.
       visit.tapText(book(1));
       visit.awaitObject("CancelBtnAsset");
       visit.child().wait(1000);
     }},
    {"So the next one opens",
     [](Visit& visit) {
       visit.tap("CancelBtnAsset");
       // Comes before the next book is tapped, or that download would fail as well.
       visit.dropRules();
       visit.child().wait(1000);
       visit.tapText(book(2));
       visit.awaitObject(PLAY);
       visit.tap("BookView.backToMenuButton");
       visit.awaitText(book());
     }},
    {"The way back leads to the islands",
     [](Visit& visit) {
       visit.tap("ToolbarMainView.BackButtonName");
       visit.awaitObject(CREATURES);
       visit.child().wait(1000);
     }},
};

}  // namespace

static const Entry entry({.name = "Books", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
