/*
 * Answers, marks and leaves questions as a child would, with clicks, drags and keys on what is
 * shown. The question's data tell what is right and the page tells where to act; the two are
 * matched by id, tag, action or position. For this, answer looks up the layout of the question in
 * WAYS and runs the function beside it. Then mark checks the verdict, and play joins both and
 * waits for the next question or goes to the results. Data and page are reached through
 * questionScreen, which throws unless an exercise is loaded.
 */
#include "child/tour/Questions.h"

#include "child/driver/Shown.h"
#include "child/tour/Exercise.h"
#include "common/questions/ComprehensionActionToggleButton.h"
#include "common/questions/TaskCloseExercise.h"
#include "common/questions/TaskFlipBook.h"
#include "common/questions/TaskMultipleChoice.h"
#include "common/records/DownloadedAssetsVO.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/tools/elements/Action.h"
#include "common/tools/elements/ActionWordElement.h"
#include "common/widgets/boxes/DropDown.h"
#include "common/widgets/buttons/RadioGroupItemComponent.h"
#include "common/widgets/text/FteInputTextComponent.h"
#include "common/widgets/text/FteWordComponent.h"
#include "comprehension/exercise/CompreMediator.h"
#include "comprehension/module/CompreModuleFacade.h"
#include "mvc/Facade.h"
#include "stage/input/Keys.h"

namespace tour {

using common::ExerciseElementConstants;
using common::ListItem;
using driver::shown;
using visit::Visit;

namespace {

// Milliseconds after which a tap is no second one any more.
constexpr double CALM = 450;

// Looked up by the current page index at each call, as the page is, so that both belong to the
// same question. A reference kept across a page turn would still mean the former one.
const common::QuestionObject& question() {
  return *common::CompreModuleVO::getInstance().parsedQuestions[questionScreen().questions().curPageIndex()];
}
const comprehension::QuestionComponent& page() { return *questionScreen().questions().getCurQuestion(); }

// Throws when no such widget is shown, so callers can use the reference at once.
template <class T>
T& first(const stage::Container& parent) {
  const std::vector<T*> found = shown<T>(parent);
  if (found.empty()) throw std::runtime_error("nothing is there to answer with");
  return *found.front();
}

// In stage coordinates, as the pointer needs them: a box at x 100 that is 40 wide gives 120.
stage::Point middle(const Visit& visit, const stage::DisplayObject& object) {
  const stage::Rectangle box = object.bounds(const_cast<Visit&>(visit).runtime().stage());
  return {box.x + box.width / 2, box.y + box.height / 2};
}
void tap(Visit& visit, const stage::DisplayObject& object) {
  visit.child().click(middle(visit, object));
  visit.child().wait(150);
}
// Long enough for others to make room.
void drag(Visit& visit, const stage::DisplayObject& object, stage::Point to) {
  visit.child().moveTo(middle(visit, object));
  visit.child().press();
  visit.child().moveTo(to, 250);
  visit.child().wait(300);
  visit.child().release();
  visit.child().wait(400);
}

// Takes the first value that is right, or the first that is wrong. An element that holds no values
// makes the cast throw std::bad_cast.
int idOf(const common::ComponentElement& element, bool right) {
  for (const auto& value : dynamic_cast<const common::IValueArrayElement&>(element).values())
    if (value.isAnswer == right) return value.id;
  throw std::runtime_error("there is no such choice");
}

void choose(Visit& visit, bool right) {
  const auto& task = first<common::TaskMultipleChoice>(page());
  // The tag leads from the widget to its element in the data, and the id found there picks the
  // item to tap.
  const int id = idOf(*question().getElementByTag(task.tag()), right);
  for (const auto* item : shown<common::RadioGroupItemComponent>(task))
    if (item->id() == id) return tap(visit, item->radioButton());
}

// In the text, or in popups that the text opens.
void answerByChoice(Visit& visit, bool right) {
  if (question().isFullScreen()) return choose(visit, right);
  // Each turn opens a popup and answers it, until no button is left. If one is still there after
  // eleven popups, the choices don't stick.
  for (int popups = 0; visit.sees("questionBtn"); ++popups) {
    if (popups > 10) throw std::runtime_error("a choice is not taken");
    visit.tap("questionBtn");
    visit.child().wait(CALM);
    choose(visit, right);
    visit.child().wait(CALM);
  }
}

void answerByCards(Visit& visit, bool right) {
  const auto& book = first<common::FlipBook>(page());
  const int id = idOf(*question().elements.front(), right);
  int turns = 0;
  // The book is clicked before the first look at its card, so it is turned at least once even if
  // the wanted card lies open at the start. Ten turns are allowed.
  do {
    if (++turns > 10) throw std::runtime_error("the card doesn't come");
    visit.child().click(middle(visit, book));
    visit.child().wait(1600);
  } while (dynamic_cast<common::FlipBookCard&>(*book.currentPage()).tag.toInteger() != id);
}

void answerByLists(Visit& visit, bool right) {
  const auto elements = question().getElementsInOrder();
  // Lists and elements are matched by position: the first list shown belongs to the first element
  // in order.
  const auto dropDowns = shown<common::DropDown>(page());
  for (std::size_t i = 0; i < dropDowns.size(); ++i) {
    const common::DropDown& box = *dropDowns[i];
    visit.child().click(box.toStage({box.width() / 2, box.height() / 2}));
    visit.child().wait(150);
    for (const ListItem* row : shown<ListItem>(first<common::ListComponent>(page())))
      if (row->listItemData().id == idOf(*elements[i], right)) {
        // The tap may close the list, so the remaining rows are not looked at any more.
        tap(visit, *row);
        break;
      }
    visit.child().wait(CALM);
  }
}

// Sorted by height, so that an index means a place on the page. It has to be asked again after
// every move, because the rows have shifted.
std::vector<ListItem*> rowsFromTop() {
  std::vector<ListItem*> rows = shown<ListItem>(page());
  std::sort(rows.begin(), rows.end(), [](const auto* a, const auto* b) { return a->y() < b->y(); });
  return rows;
}

// Lets a row go a little beyond the place of another, so that it comes to lie there.
void moveRow(Visit& visit, int from, int to) {
  const auto rows = rowsFromTop();
  const stage::Point place = middle(visit, *rows[to]);
  // To bring row 3 to place 0 the pointer stops 10 above the middle of the top row; on the way
  // down it stops 10 below.
  drag(visit, *rows[from], {place.x, place.y + (to > from ? 10 : -10)});
}

void answerByOrder(Visit& visit, bool right) {
  const auto* element = dynamic_cast<const common::OrderedListElement*>(question().elements.front().get());
  const auto& order = element->correctOrder();
  const int last = static_cast<int>(order.size()) - 1;
  // Rows that are in order from the start must be touched, too.
  moveRow(visit, last, 0);
  // Fills the places from the top, and takes rows only from below those already filled, so these
  // stay as they are. With the order 7, 8, 9 and the rows 9, 7, 8, row 1 goes to place 0, which
  // gives 7, 9, 8; then row 2 goes to place 1.
  for (int place = 0; place < last; ++place)
    for (int row = place + 1; row <= last; ++row)
      if (rowsFromTop()[row]->listItemData().id == order[place]) moveRow(visit, row, place);
  // The order is right by now, so lifting the last row to the top spoils it: 7, 8, 9 becomes 9, 7,
  // 8. This takes at least two rows.
  if (!right) moveRow(visit, last, 0);
}

void answerByWords(Visit& visit, bool right) {
  const auto& task = first<common::TaskCloseExercise>(page());
  const auto elements = question().getElementsInOrder();
  for (std::size_t i = 0; i < elements.size(); ++i) {
    // For a wrong answer each gap gets the word of the next element, and the last gap that of the
    // first: with three elements the words are 1, 2, 0. It takes at least two elements to make a
    // difference.
    const int word = elements[right ? i : (i + 1) % elements.size()]->id();
    for (const common::InlinePart& gap : task.objectDestinationContainers()) {
      if (gap.tag != elements[i]->tag()) continue;
      // The words are looked up again for each gap, since the drags before have moved some of
      // them.
      for (const ListItem* item : shown<ListItem>(task))
        if (item->listItemData().id == word) {
          drag(visit, *item, middle(visit, *gap.component));
          break;
        }
    }
  }
}

void answerByKeys(Visit& visit, bool right) {
  const auto elements = question().getElementsInOrder();
  const auto fields = shown<common::FteInputTextComponent>(page());
  for (std::size_t i = 0; i < fields.size(); ++i) {
    std::string text = dynamic_cast<const common::IStringElement&>(*elements[i]).value();
    // Wrong is the word spelled backwards, "cat" as "tac". A single letter can't be turned round,
    // so x is typed.
    if (!right) text = text.size() > 1 ? std::string(text.rbegin(), text.rend()) : "x";
    visit.child().click(middle(visit, *fields[i]));
    visit.child().wait(700);
    visit.child().type(text);
    visit.child().wait(200);
  }
  visit.child().key(stage::keys::RETURN);
  visit.child().wait(1000);
}

// Without a change the sentence stays wrong.
void answerByChanges(Visit& visit, bool right) {
  if (!right) return;
  // The button of an action is tapped before the words that need this action, one action after the
  // other.
  for (const auto& element : question().elementsOf<common::ModifySentenceElement>()) {
    for (const auto* toggle : shown<common::ComprehensionActionToggleButton>(page()))
      if (toggle->action() == element->action()) tap(visit, *toggle);
    const auto words = common::Action::words(question().body);
    // The data and the widgets are matched by index, so both must list the words of the sentence
    // in the same order. The widgets are fetched again for every tap, and none is kept while the
    // text changes.
    for (std::size_t i = 0; i < words.size(); ++i)
      if (words[i]->correctAction == element->action())
        tap(visit, *shown<common::FteWordComponent>(first<common::QuestionBodyText>(page()))[i]);
  }
}

// Ties each layout to the function that can answer it; some share one. A new layout needs a row
// here, for without one nothing on the page is touched.
constexpr struct {
  std::string_view layout;
  void (*answer)(Visit& visit, bool right);
} WAYS[] = {
    {ExerciseElementConstants::COMP_MULTICHOICE, answerByChoice},
    {ExerciseElementConstants::COMP_ORDERING, answerByChoice},
    {ExerciseElementConstants::COMP_FLIPBOOK, answerByCards},
    {ExerciseElementConstants::COMP_DROPDOWN, answerByLists},
    {ExerciseElementConstants::COMP_ORDEREDLIST, answerByOrder},
    {ExerciseElementConstants::COMP_CLOSEEXERCISE, answerByWords},
    {ExerciseElementConstants::COMP_MATCHTEXT, answerByKeys},
    {ExerciseElementConstants::COMP_MIXEDLETTERS, answerByKeys},
    {ExerciseElementConstants::COMP_MISSINGLETTERS, answerByKeys},
    {ExerciseElementConstants::COMP_WORDFORM, answerByKeys},
    {ExerciseElementConstants::COMP_MODIFYSENTENCE, answerByChanges},
};

// Looks before it waits, so what is already there costs no time. After 601 waits of one loop step
// each it throws and names what was missing.
void await(Visit& visit, const char* what, const std::function<bool()>& isThere) {
  for (int turns = 0; !isThere(); ++turns) {
    if (turns > 600) throw std::runtime_error(std::string("this doesn't come: ") + what);
    visit.child().wait(stage::Loop::STEP);
  }
}

}  // namespace

void openSubject(Visit& visit, const char* year, const char* island) {
  visit.reachTile(year);
  visit.tap(year);
  visit.reachIsland(island);
  visit.tap(island);
  visit.child().wait(2500);
}

void openExercise(Visit& visit, const char* title) {
  visit.tapText(title);
  visit.awaitObject("CompreExitButton");
  visit.child().wait(1500);
}

void hearWord(Visit& visit, const char* word) {
  const auto words = shown<common::FteWordComponent>(visit.runtime().stage());
  // The whole text must match, with its punctuation: a word at the end of a sentence is found only
  // with its full stop.
  const auto tapped =
      std::find_if(words.begin(), words.end(), [&](const auto* each) { return each->text() == word; });
  if (tapped == words.end()) throw std::runtime_error(std::string("nobody can read ") + word);
  tap(visit, **tapped);
  // Waits until the sound is among the downloaded assets, not until it has been played.
  await(visit, word, [&] { return bool(common::DownloadedAssetsVO::getInstance().retrieveSound(word)); });
}

comprehension::CompreView& questionScreen() {
  // Each link from the core to the view may be missing. All such cases end in the one error below,
  // so callers never get a null view.
  auto* core = mvc::Facade::core(comprehension::CompreModuleFacade::KEY);
  auto* mediator = core ? core->retrieveMediator(comprehension::CompreMediator::NAME) : nullptr;
  auto* screen = mediator ? dynamic_cast<comprehension::CompreView*>(mediator->viewComponent()) : nullptr;
  // It is built when the exercise has been loaded.
  if (!screen || shown<comprehension::ComprehensionExerciseContainer>(*screen).empty())
    throw std::runtime_error("no exercise is open");
  return *screen;
}

void answer(Visit& visit, bool right) {
  for (const auto& way : WAYS)
    if (way.layout == question().elements.front()->layout()) way.answer(visit, right);
  // Catches a layout that WAYS doesn't know as well as an answer that didn't reach the page.
  if (!page().readyToBeMarked()) throw std::runtime_error("the question is not answered");
  visit.child().wait(500);
}

// Here `right` is the verdict that is expected, which need not be the answer that was given: a
// right answer can be followed by mark(visit, false).
void mark(Visit& visit, bool right) {
  visit.tap("CompreMarkBtn");
  await(visit, "the mark", [] { return questionScreen().ui().responsePopupShown(); });
  visit.child().wait(500);
  if ((page().state() == comprehension::QuestionComponent::State::CORRECT) != right)
    throw std::runtime_error(right ? "the right answer was marked wrong"
                                   : "the wrong answer was marked right");
}

void play(Visit& visit, bool right) {
  answer(visit, right);
  mark(visit, right);
  if (questionScreen().questions().isOnLastQuestion()) return goToResults(visit);
  // Worked out before anything turns the page: from index 2 the wait below is for 3.
  const int next = questionScreen().questions().curPageIndex() + 1;
  // After a right answer the page is expected to turn by itself; after a wrong one the child has
  // to ask for it.
  if (!right) visit.tap("CompreNextAnswerBtn");
  await(visit, "the next question", [&] { return questionScreen().questions().curPageIndex() == next; });
  visit.child().wait(1200);
}

void goToResults(Visit& visit) {
  // Awards may come between.
  for (int taps = 0; visit.sees("CompreShowResultBtn"); ++taps) {
    if (taps > 30) throw std::runtime_error("the results don't come");
    // When both buttons are there, the award's goes first, since the award may lie over the other
    // one.
    visit.tap(visit.sees(OK) ? OK : "CompreShowResultBtn");
    visit.child().wait(500);
  }
  awaitTrophy(visit);
}

}  // namespace tour
