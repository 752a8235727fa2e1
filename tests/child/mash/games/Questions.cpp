#include "child/tour/Questions.h"

#include "child/driver/Shown.h"
#include "child/mash/Game.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/widgets/boxes/DropDown.h"
#include "common/widgets/text/FteInputTextComponent.h"
#include "stage/input/Keys.h"

namespace mash {

namespace {

using common::ListItem;
using common::SharedMasterExerciseVO;
using common::SubjectConsts;
using driver::shown;
using visit::Visit;

// The numbers of its worksheets run from the first one.
struct Subject {
  const char* name;
  const char* subject;
  int firstWorksheet;
  int worksheets;
};

int below(std::size_t end) { return static_cast<int>(stage::Random::instance().next() * double(end)); }

bool isOpen(Visit& visit, const Subject& subject) {
  const std::string module = visit.module();
  return (module == "CompreModule" || module == "ExerciseResultsModule") &&
         SharedMasterExerciseVO::getInstance().subject == subject.subject;
}

const comprehension::QuestionComponent& page() {
  const auto* question = tour::questionScreen().questions().getCurQuestion();
  if (!question) throw std::runtime_error("nothing is asked");
  return *question;
}

template <class Kind>
stage::Point middleOfAny(Visit& visit, const std::vector<Kind*>& all) {
  const stage::Rectangle box = all[std::size_t(below(all.size()))]->bounds(visit.runtime().stage());
  return {box.x + box.width / 2, box.y + box.height / 2};
}

// Types a blank, pulls at a list, lets every word go somewhere; a wrong answer where nothing of that can be
// done.
void fumble(Visit& visit) {
  if (const auto fields = shown<common::FteInputTextComponent>(page()); !fields.empty()) {
    visit.child().click(middleOfAny(visit, fields));
    visit.child().wait(700);
    visit.child().type(" ");
  } else if (const auto lists = shown<common::DropDown>(page()); !lists.empty()) {
    const stage::Point list = middleOfAny(visit, lists);
    visit.child().click(list);
    visit.child().drag({list.x, list.y + 40}, {list.x, list.y + 40 + below(80)}, 100);
  } else if (const auto words = shown<ListItem>(page()); !words.empty()) {
    // The page may go meanwhile.
    const std::vector<stage::Ref<ListItem>> kept(words.begin(), words.end());
    for (const auto& word : kept) {
      const stage::Rectangle box = word->bounds(visit.runtime().stage());
      const stage::Point middle{box.x + box.width / 2, box.y + box.height / 2};
      visit.child().drag(middle, {middle.x + below(400) - 200, middle.y + below(400) - 200}, 200);
      visit.child().wait(700);
    }
  } else {
    tour::answer(visit, false);
  }
}

// One step on the way to the trophy: past a popup, from a marked question to the next one, an answer, or the
// mark. Not every answer comes off at once.
void move(Visit& visit) {
  using State = comprehension::QuestionComponent::State;
  if (press(visit, {"CompreShowQuestionButton", "CompreShowResultBtn", "CompreNextAnswerBtn"})) return;
  if (page().state() != State::UNATTEMPTED) {
    press(visit, {"CompreForwardBtn"});
    visit.child().wait(500);
    press(visit, {"CompreResultBtn"});
  } else if (page().readyToBeMarked()) {
    // The return key puts the keyboard away, which covers the button.
    if (visit.sees("key_m")) visit.child().key(stage::keys::RETURN);
    visit.child().wait(700);
    press(visit, {"CompreMarkBtn"});
  } else if (below(3) == 0) {
    fumble(visit);
  } else {
    tour::answer(visit, true);
  }
}

void open(Visit& visit, const Subject& subject) {
  visit.openWorksheet(subject.firstWorksheet + below(std::size_t(subject.worksheets)), subject.subject);
}

GameEntry enter(const Subject& subject) {
  return GameEntry({.name = subject.name,
                    .open = [subject](Visit& visit) { open(visit, subject); },
                    .isOpen = [subject](Visit& visit) { return isOpen(visit, subject); },
                    .move = move,
                    .mistake = fumble});
}

const GameEntry entries[] = {enter({"reading", SubjectConsts::COMPRE_QUARTZ, 601, 66}),
                             enter({"grammar", SubjectConsts::GRAMMAR_QUARTZ, 701, 64}),
                             enter({"writing", SubjectConsts::WRITING_QUARTZ, 801, 52})};

}  // namespace

}  // namespace mash
