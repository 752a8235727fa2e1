/*
 * Enters a game in which the child writes its own word list and then plays with it. Each call of
 * move takes a single step, chosen only by what is on screen at that moment, so no progress is
 * kept here between calls.
 */
#include "child/mash/Game.h"
#include "child/mash/games/Exercises.h"
#include "launcher/App1LauncherFacade.h"
#include "mvc/Facade.h"
#include "stage/input/Keys.h"

namespace mash {

namespace {

using F = launcher::App1LauncherFacade;
using visit::Visit;

constexpr const char* SAVE = "CSEditListView.SaveBtn";
constexpr const char* GAME = "Static Words";
constexpr const char* WORDS[] = {"whale", "crab", "shell", "island"};

void open(Visit&) { mvc::Facade::core(F::FACADE_KEY)->sendNotification(F::LOAD_CUSTOM_SPELLING_MODULE); }

// Also while a game is played with the words.
bool isOpen(Visit& visit) {
  const std::string module = visit.module();
  return module == "CustomSpellingModule" || module == "SpellingModule" || module == "ExerciseResultsModule";
}

void enterWord(Visit& visit, const char* word) {
  // Twenty presses clear leftovers of up to twenty characters, so that the new word doesn't get
  // appended to them.
  for (int i = 0; i < 20; ++i) visit.child().key(stage::keys::BACKSPACE);
  visit.child().type(word);
  visit.child().key(stage::keys::RETURN);
}

// Makes a list and plays a game with it.
void move(Visit& visit) {
  if (visit.sees("BackBtn")) return playOn(visit);
  // One missing word is entered per call: with whale and crab on screen it is shell's turn. Only
  // when all four are seen does the loop fall through to the buttons.
  if (visit.sees(SAVE))
    for (const char* word : WORDS)
      if (!visit.sees(word)) return enterWord(visit, word);
  // The order is a priority, for only the first visible button is clicked: the name popup comes
  // before saving, and saving before going back.
  for (const char* button :
       {"CSEditListNamePopupView.CreateBtn", SAVE, "CSEditListView.BackBtn", "CSResultsView.BackBtn", GAME,
        "CSTutorialManager.CloseBtn", "ExerciseResultsShell.ExitBtn", "CSListSelectComponent.CreateBtn"})
    if (visit.sees(button)) return visit.child().click(button);
}

void mistake(Visit& visit) { visit.child().key(stage::keys::BACK); }

const GameEntry entry({.name = "ownlists", .open = open, .isOpen = isOpen, .move = move, .mistake = mistake});

}  // namespace

}  // namespace mash
