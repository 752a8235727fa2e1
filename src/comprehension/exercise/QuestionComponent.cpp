#include "comprehension/exercise/QuestionComponent.h"

#include "common/questions/TaskCloseExercise.h"
#include "common/questions/TaskDropDown.h"
#include "common/questions/TaskFlipBook.h"
#include "common/questions/TaskInputText.h"
#include "common/questions/TaskMixedLetters.h"
#include "common/questions/TaskMultipleChoice.h"
#include "common/questions/TaskOrderedList.h"
#include "common/questions/TaskWordForm.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/tools/elements/Action.h"
#include "common/widgets/SecondTap.h"
#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/text/ComprehensionFonts.h"
#include "common/widgets/text/TextBuilder.h"
#include "stage/input/Drag.h"

namespace comprehension {

using common::EmptyBox;
using common::ExerciseElementConstants;
using common::QMAlignment;
using common::QuestionTaskBase;
using common::TextBuilder;

namespace {

// In design units.
constexpr int PAGE_WIDTH = 1280;
constexpr int PAGE_HEIGHT = 768;
constexpr int TEXT_WIDTH = 985;
constexpr int BUFFER_TOP = 135;
constexpr int BUFFER_UNDER_STRATEGY = 10;
constexpr int BUFFER_UNDER_LINE = 15;
constexpr int FONT_SIZE_STRATEGY = 22;
constexpr int FONT_SIZE_INSTRUCTION = 28;
// Above the mark button.
constexpr double BOARD_BOTTOM = 575;

// Between the choices in a small popup.
constexpr double POPUP_LINE_WIDTH = 330;

// What answers one element by a widget of its own.
struct OwnTask {
  std::string_view layout;
  stage::Ref<QuestionTaskBase> (*make)(common::ComponentElement& element, int width,
                                       common::SpriteRipper* spriteRipper);
};

template <class Task, class Element, void (Task::*SETUP)(Element*, common::SpriteRipper*), int WIDTH = 0,
          int HEIGHT = 0>
stage::Ref<QuestionTaskBase> make(common::ComponentElement& element, int width,
                                  common::SpriteRipper* spriteRipper) {
  const auto task = stage::make<Task>(WIDTH ? WIDTH : width, HEIGHT);
  (task.get()->*SETUP)(dynamic_cast<Element*>(&element), spriteRipper);
  return task;
}

constexpr OwnTask OWN_TASKS[] = {
    {ExerciseElementConstants::COMP_MULTICHOICE,
     make<common::TaskMultipleChoice, common::MultipleChoiceElement,
          &common::TaskMultipleChoice::setupMultipleChoice>},
    {ExerciseElementConstants::COMP_ORDERING,
     make<common::TaskOrdering, common::OrderingElement, &common::TaskOrdering::setupOrdering>},
    {ExerciseElementConstants::COMP_ORDEREDLIST,
     make<common::TaskOrderedList, common::OrderedListElement, &common::TaskOrderedList::setupOrderedList>},
    {ExerciseElementConstants::COMP_FLIPBOOK,
     make<common::TaskFlipBook, common::FlipBookElement, &common::TaskFlipBook::setupFlipBook>},
    {ExerciseElementConstants::COMP_MIXEDLETTERS,
     make<common::TaskMixedLetters, common::MixedLettersElement, &common::TaskMixedLetters::setupMixedLetters,
          850, 260>},
    {ExerciseElementConstants::COMP_MATCHTEXT,
     make<common::TaskInputText, common::TextInputElement, &common::TaskInputText::setupInputText, 800>},
};

void addRoom(common::VBox& column, int unscaledHeight) {
  column.addComponent(stage::make<EmptyBox>(0, unscaledHeight));
}

}  // namespace

void QuestionComponent::setupQuestionComponent(common::QuestionObject* question,
                                               common::SpriteRipper* spriteRipper) {
  isAnimated = true;
  drawFrom(spriteRipper);
  question_ = question;
  const double rescale = common::CompreModuleVO::getInstance().compreArtworkRescale();
  width_ = static_cast<int>(TEXT_WIDTH * rescale);
  page_ = stage::make<common::VBox>(0, PAGE_WIDTH * rescale, PAGE_HEIGHT);
  page_->applyStyle(QMAlignment::ALIGN_CENTRE_HORIZONTAL);
  page_->setX((getStageWidth() - PAGE_WIDTH * rescale * scaleAmount()) / 2);
  page_->setTakesInput(false);
  taskHolder_ = stage::make<common::VBox>();
  body_ = stage::make<common::QuestionBodyText>(width_);

  createBackground();
  addComponent(page_);
  addRoom(*page_, BUFFER_TOP);
  createStrategy();
  createInstruction();
  createSeparator();
  createTasks();
  createBody();
  if (modifySentence_) {
    page_->addComponent(taskHolder_);
    addRoom(*page_, BUFFER_UNDER_LINE);
  }
  page_->addComponent(body_);
  if (!modifySentence_) page_->addComponent(taskHolder_);
}

void QuestionComponent::createBackground() {
  static constexpr const char* BOARD = "QuestionBackground";
  pictures()->ripSprite(art(BOARD), BOARD, common::CompreModuleVO::getInstance().compreArtworkRescale(), 1,
                        false);
  const auto board = createStaticSprite(BOARD);
  board->setPlace((getStageWidth() - board->width()) / 2, (getStageHeight() - board->height()) / 2);
}

void QuestionComponent::createStrategy() {
  if (question_->strategy.empty()) return;
  common::QuestionElements words = TextBuilder::stringToTextAr(question_->strategy);
  for (const auto& element : words)
    if (auto* word = dynamic_cast<common::WordElement*>(element.get())) word->setAudio(word->text());
  page_->addComponent(TextBuilder::buildTextBlock(words, FONT_SIZE_STRATEGY, width_, 0,
                                                  common::ComprehensionFonts::QUESTIONS));
  addRoom(*page_, BUFFER_UNDER_STRATEGY);
}

void QuestionComponent::createInstruction() {
  if (question_->instruction.empty()) return;
  page_->addComponent(TextBuilder::buildTextBlock(question_->instruction, FONT_SIZE_INSTRUCTION, width_, 0,
                                                  common::ComprehensionFonts::QUESTIONS));
}

void QuestionComponent::createSeparator() {
  static constexpr const char* LINE = "QuestionBackgroundLine";
  pictures()->ripSprite(art(LINE), LINE, common::CompreModuleVO::getInstance().compreArtworkRescale(), 1,
                        false);
  const auto line = stage::make<common::StaticSpriteComponent>();
  line->setupStaticSpriteComponent(pictures(), LINE);
  page_->addComponent(line);
  addRoom(*page_, BUFFER_UNDER_LINE);
}

void QuestionComponent::createTasks() {
  createInlineTask();
  for (const auto& element : question_->elements) {
    const auto kind = std::find_if(std::begin(OWN_TASKS), std::end(OWN_TASKS),
                                   [&](const OwnTask& each) { return each.layout == element->layout(); });
    if (kind == std::end(OWN_TASKS)) continue;
    const auto task = kind->make(*element, width_, pictures());
    tasks_.push_back(task);
    if (!isNamedInText(*task)) taskHolder_->addComponent(task);
  }
}

bool QuestionComponent::isNamedInText(const QuestionTaskBase& task) const {
  if (hasInlineTask_) return false;
  const auto references = question_->getReferences();
  return std::any_of(references.begin(), references.end(),
                     [&](const auto* each) { return each->tag() == task.tag(); });
}

void QuestionComponent::createInlineTask() {
  if (const auto dropDowns = question_->elementsOf<common::DropDownElement>(); !dropDowns.empty()) {
    const auto task = addInlineTask<common::TaskDropDown>();
    task->setupDropDown(dropDowns, pictures(), BOARD_BOTTOM * scaleAmount(), this);
    body_->setTextWidth(width_ - task->widestDropDown());
    inlineTextBuilder().setDropDownProperties(task->dropDownComponents());
  } else if (const auto forms = question_->elementsOf<common::WordFormElement>(); !forms.empty()) {
    const auto task = addInlineTask<common::TaskWordForm>();
    task->setupWordForm(forms, pictures());
    inlineTextBuilder().setTextInputProperties(task->inputTextComponents());
  } else if (const auto gaps = question_->elementsOf<common::CloseExerciseElement>(); !gaps.empty()) {
    const auto task = addInlineTask<common::TaskCloseExercise>();
    task->setupCloseExercise(gaps, this, pictures());
    inlineTextBuilder().setDragAndDropProperties(task->objectDestinationContainers());
  } else if (const auto letters = question_->elementsOf<common::MissingLetterElement>(); !letters.empty()) {
    const auto task = addInlineTask<common::TaskMissingLetters>();
    task->setupMissingLetters(letters, pictures());
    inlineTextBuilder().setMissingLetterProperties(task->inputTextComponents());
  } else if (const auto changes = question_->elementsOf<common::ModifySentenceElement>(); !changes.empty()) {
    modifySentence_ = addInlineTask<common::TaskModifySentence>();
    modifySentence_->setupModifySentence(changes, pictures(), question_);
    addEventListener(common::FteLineComponent::ACTION_WORD_CLICKED, this,
                     &QuestionComponent::onActionWordClicked);
  }
}

template <class Task>
stage::Ref<Task> QuestionComponent::addInlineTask() {
  const auto task = stage::make<Task>(width_, 0);
  hasInlineTask_ = true;
  tasks_.push_back(task);
  taskHolder_->addComponent(task);
  return task;
}

common::InlineTextBuilder& QuestionComponent::inlineTextBuilder() {
  body_->setupInlineTextMinimal(pictures());
  return body_->inlineTextBuilder();
}

void QuestionComponent::createBody() {
  body_->setupInlineText(question_->body, pictures());
  body_->addEventListener(common::TextConst::POPUP_BUTTON_PRESSED, this,
                          &QuestionComponent::onPopupButtonPressed);
}

QuestionComponent::State QuestionComponent::state() const {
  if (!question_->isMarked()) return State::UNATTEMPTED;
  return question_->state() == ExerciseElementConstants::STATE_CORRECT ? State::CORRECT : State::INCORRECT;
}

bool QuestionComponent::readyToBeMarked() const {
  return std::all_of(tasks_.begin(), tasks_.end(), [](const auto& task) { return task->hasBeenAnswered(); });
}

bool QuestionComponent::offersReview() const {
  if (question_->elements.empty()) return false;
  const std::string_view first = question_->elements.front()->layout();
  return first != ExerciseElementConstants::COMP_ORDERING &&
         (first != ExerciseElementConstants::COMP_MULTICHOICE || question_->elements.size() > 1);
}

void QuestionComponent::onPopupButtonPressed(const common::CustomEvent& event) {
  for (const auto& task : tasks_)
    if (!popup_ && task->tag() == event.eventBody().toText()) return showElementInPopup(task);
}

void QuestionComponent::showElementInPopup(QuestionTaskBase* task) {
  common::SecondTap::ignore(stage());
  task->isInPopup = true;
  if (auto* choice = dynamic_cast<common::TaskMultipleChoice*>(task)) {
    choice->removeBgLines();
    choice->remakeBgLines(std::max(POPUP_LINE_WIDTH, choice->width() / scaleAmount()));
  }
  popup_ = stage::make<ComprehensionPopup>();
  popup_->setupComprehensionPopup(task, pictures(), true);
  popup_->addEventListener(QuestionTaskBase::POPUP_TASK_COMPLETE, this,
                           &QuestionComponent::onPopupTaskComplete);
  popup_->addEventListener(ComprehensionPopup::REMOVE_POPUP, this, &QuestionComponent::removePopup);
  addComponent(popup_);
  popup_->enableMe();
  dispatchEvent(stage::Event(EVENT_SHOW_POPUP));
}

void QuestionComponent::onPopupTaskComplete(const common::CustomEvent& event) {
  const stage::Ref<common::TaskUserResponseObject> response =
      event.eventBody().as<common::TaskUserResponseObject>();
  response->elementTag = dynamic_cast<QuestionTaskBase*>(popup_->element())->tag();
  std::erase_if(responses_, [&](const auto& each) { return each->elementTag == response->elementTag; });
  responses_.push_back(response);
  body_->updateUserRespsonses(responses_);
  removePopup();
}

void QuestionComponent::removePopup() {
  common::SecondTap::ignore(stage());
  // Its widget is wanted again, so nothing is cleared.
  const auto popup = std::exchange(popup_, nullptr);
  removeFromComponentsAr(popup);
  removeChild(popup);
  dispatchEvent(stage::Event(EVENT_HIDE_POPUP));
}

bool QuestionComponent::isHandedIn() const {
  return question_->state() != ExerciseElementConstants::STATE_DEFAULT;
}

void QuestionComponent::onActionWordClicked(const common::CustomEvent& event) {
  common::ActionElementValue* action = modifySentence_->activeAction();
  if (!action) return;
  common::SecondTap::ignore(stage(), common::SecondTap::SHORT_REACH);
  common::Action::setUserAction(action, event.eventBody().toInteger(), question_->body);
  common::Action::applyUserActions(question_->body);
  body_->redrawText();
}

bool QuestionComponent::markQuestion() {
  if (isHandedIn() || stage::Drag::instance().object()) return false;
  body_->lockMe();
  body_->disableMe();
  if (modifySentence_) modifySentence_->disableActions();
  for (const auto& task : tasks_) task->mark();
  question_->setState(ExerciseElementConstants::STATE_READY);
  return true;
}

void QuestionComponent::showResponse(bool correct) {
  correctVisible_ = correct;
  if (modifySentence_)
    correct ? common::Action::applyCorrectActions(question_->body)
            : common::Action::applyUserActions(question_->body);
  correct ? body_->showCorrectAnswers() : body_->showUserAnswers();
  for (const auto& task : tasks_) task->showAnswers(correct);
}

void QuestionComponent::clearComponentData() {
  for (const auto& task : tasks_) clearSingleComponent(task);
  tasks_.clear();
  QMComponent::clearComponentData();
}

}  // namespace comprehension
