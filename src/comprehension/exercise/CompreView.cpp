#include "comprehension/exercise/CompreView.h"

#include <cmath>

#include "common/questions/HintedInputText.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/widgets/SecondTap.h"
#include "common/widgets/text/FteWordComponent.h"
#include "comprehension/popups/PrefacePopup.h"
#include "stage/input/Keys.h"

namespace comprehension {

using common::CompreModuleVO;
using common::FteWordComponent;
using stage::PointerEvent;

namespace {

// In design units
constexpr double LONGEST_TAP = 12;

bool isFieldOrWord(const stage::DisplayObject* object) {
  while (object && !dynamic_cast<const common::IInputText*>(object) &&
         !dynamic_cast<const FteWordComponent*>(object))
    object = object->parent();
  return object;
}

}  // namespace

void CompreView::setup() {
  const CompreModuleVO& exercise = CompreModuleVO::getInstance();
  createBackground(chooseRandomAsset({art("LandscapeBackground1"), art("LandscapeBackground2")}));
  container_ = stage::make<ComprehensionExerciseContainer>();
  container_->setupComponent(spriteRipper);
  addComponent(container_);

  ui_ = stage::make<ComprehensionExerciseUI>();
  ui_->setupComponent(spriteRipper, exercise.outOf());
  componentsAr.push_back(ui_);
  questions().addChild(ui_);
  questions().addEventListener(QuestionManager::EVENT_SELECT_QUESTION, this, &CompreView::awaitTyping);

  showPreface(exercise.extract.get("preface"));
  enable();
  awaitTyping();
}

void CompreView::showPreface(const stage::Value& preface) {
  const auto popup = stage::make<PrefacePopup>();
  if (!popup->setupPrefacePopup(preface, spriteRipper)) return;
  popup->addEventListener(ComprehensionPopup::REMOVE_POPUP, this, [this, popup = popup.get()] {
    common::SecondTap::ignore(stage());
    clearSingleComponent(popup, true);
  });
  addComponent(popup);
}

void CompreView::raiseQuestionPopup(bool raised) {
  container_->swapLayers();
  questions().raiseQuestions(raised);
}

void CompreView::playSound(const stage::Ref<stage::Sound>& sound) {
  if (!sound) return;
  addToVocalPlaylist(sound);
  startPlayingVocalPlaylist();
}

void CompreView::enable() {
  QMView::enable();
  addEventListener(FteWordComponent::PLAY_WORD_REQUESTED, this, &CompreView::onWordTapped);
  addEventListener(PointerEvent::PRESS, this, &CompreView::onPress);
  addEventListener(PointerEvent::CLICK, this, &CompreView::onClick);
}

void CompreView::disable() {
  removeEventListener(FteWordComponent::PLAY_WORD_REQUESTED, this, &CompreView::onWordTapped);
  removeEventListener(PointerEvent::PRESS, this, &CompreView::onPress);
  removeEventListener(PointerEvent::CLICK, this, &CompreView::onClick);
  QMView::disable();
}

const QuestionComponent* CompreView::openQuestion() const {
  const QuestionComponent* question = questions().getCurQuestion();
  return question && question->state() == QuestionComponent::State::UNATTEMPTED ? question : nullptr;
}

void CompreView::awaitTyping() {
  const QuestionComponent* question = openQuestion();
  Field* field = question ? AnswerFields(*question).nextEmpty(nullptr) : nullptr;
  if (field) typeOnIn(*field);
}

void CompreView::typeOnIn(Field& field) {
  if (isKeyboardOpen_) return field.tabbedTo();
  typeInto(&field);
  if (playingOnComputer() && field.enabled()) field.selected();
}

AnswerFields::Field* CompreView::currentGap() const {
  auto* field = dynamic_cast<common::HintedInputText*>(curInputTextComponent());
  return field && field->isForLetter() && field->enabled() ? field : nullptr;
}

void CompreView::appendCharacterToCurInputTextComponent(const std::string& charToBeAppended) {
  if (container_->showingTop()) return;
  Field* gap = currentGap();
  if (std::exchange(isFieldTapped_, false) && gap && charToBeAppended != " ") gap->deleteText();
  QMView::appendCharacterToCurInputTextComponent(charToBeAppended);
  const QuestionComponent* question = openQuestion();
  if (!gap || !question || AnswerFields::isEmpty(*gap)) return;
  if (Field* next = AnswerFields(*question).nextEmpty(gap)) return typeOnIn(*next);
  hideKeyboard();
}

void CompreView::deleteLastCharacterFromCurInputTextComponent() {
  if (container_->showingTop()) return;
  const Field* gap = currentGap();
  const QuestionComponent* question = openQuestion();
  if (gap && question && AnswerFields::isEmpty(*gap))
    if (Field* before = AnswerFields(*question).before(gap)) typeOnIn(*before);
  isFieldTapped_ = false;
  QMView::deleteLastCharacterFromCurInputTextComponent();
}

void CompreView::defaultKeyboardReturnFunc() {
  const auto* field = dynamic_cast<const Field*>(curInputTextComponent());
  const QuestionComponent* question = openQuestion();
  Field* next = question ? AnswerFields(*question).nextEmpty(field) : nullptr;
  if (next && next != field) return typeOnIn(*next);
  hideKeyboard();
}

void CompreView::closingKeyboard() {
  isKeyboardOpen_ = false;
  QMView::closingKeyboard();
}

void CompreView::onWordTapped(const common::CustomEvent& event) {
  sendCustomEvent(PLAY_WORD, event.eventBody());
}

void CompreView::onClick(const PointerEvent& event) {
  const stage::Point way{event.stagePoint().x - pressedAt_.x, event.stagePoint().y - pressedAt_.y};
  if (std::hypot(way.x, way.y) > LONGEST_TAP * scaleAmount()) return;
  if (!isFieldOrWord(dynamic_cast<const stage::DisplayObject*>(event.target()))) hideKeyboard();
}

void CompreView::onInputTextSelected(const common::InputTextEvent& event) {
  auto* field = dynamic_cast<Field*>(event.inputTextMC());
  const bool isTabbedTo = playingOnComputer() && isKeyDown(stage::keys::TAB);
  if (field && isTabbedTo && !isKeyboardOpen_) return typeOnIn(*field);
  isKeyboardOpen_ = true;
  isFieldTapped_ = true;
  ui_->toggleNavigation(false, false, false);
  QMView::onInputTextSelected(event);
}

void CompreView::onInputTextDeselected(const common::InputTextEvent& event) {
  QMView::onInputTextDeselected(event);
  auto* left = dynamic_cast<Field*>(event.inputTextMC());
  if (left && openQuestion()) typeOnIn(*left);
}

}  // namespace comprehension
